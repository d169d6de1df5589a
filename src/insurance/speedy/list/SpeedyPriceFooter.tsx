import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { SpeedyFooter } from '@/insurance/speedy/SpeedyFooter';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { ChevronUpIcon } from '@/kits/common/pictures/ChevronUpIcon';
import { KZButton, KZText, useKZTheme } from '@/kits/kz';
import { createThemedStyles } from '@/kits/kz/theme/createThemedStyles';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';

interface SpeedyPriceFooterProps extends Pick<ViewProps, 'onLayout'> {
  totalPrice: string;
  selectedItems: { name?: string; price: string }[];
  recipientInfo?: string;
  onActionButtonClick: () => void;
  isActionButtonLoading: boolean;
}

/** What the selected plans cost together, and on request one by one. */
export function SpeedyPriceFooter({
  totalPrice,
  selectedItems,
  recipientInfo,
  onActionButtonClick,
  isActionButtonLoading,
  onLayout,
}: SpeedyPriceFooterProps) {
  const { KZComponents } = useKZTheme();
  const { height } = useWindowDimensions();
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  const num = selectedItems.length;
  const hasSeveral = num > 1;
  const Chevron = isOpen ? ChevronDownIcon : ChevronUpIcon;

  const total = (
    <View style={styles.total}>
      <KZText>
        {hasSeveral
          ? getText('ins_speedy_list_footer_multi_title', { num })
          : getText('ins_speedy_list_footer_title')}
      </KZText>
      <View style={styles.price}>
        <KZText variant="uiHuge" ink="KZStyleTextInkPrice" style={styles.shrinking}>
          {totalPrice}
        </KZText>
        {hasSeveral && (
          <Chevron width={16} height={16} accentColor={KZComponents.KZStyleIconInkPrimary} />
        )}
      </View>
    </View>
  );
  return (
    <SpeedyFooter recipientInfo={recipientInfo} onLayout={onLayout}>
      {hasSeveral && isOpen && (
        <ScrollView
          style={[styles.breakdown, { maxHeight: height / 3 }]}
          contentContainerStyle={styles.items}
        >
          {selectedItems.map(({ name, price }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two plans may have one name
            <View key={index} style={styles.item}>
              <KZText style={styles.name}>{name}</KZText>
              <KZText>{price}</KZText>
            </View>
          ))}
        </ScrollView>
      )}
      <View style={styles.bar}>
        {hasSeveral ? (
          <ZNKTouchableWrapper
            accessibilityState={{ expanded: isOpen }}
            onPress={() => {
              // Whoever taps twice means it once.
              noteChangeUnderFinger();
              setIsOpen(!isOpen);
            }}
          >
            {total}
          </ZNKTouchableWrapper>
        ) : (
          total
        )}
        <View style={styles.shrinking}>
          <KZButton
            label={getText('ins_speedy_list_submit_button')}
            size="LARGE"
            loading={isActionButtonLoading}
            onPress={onActionButtonClick}
          />
        </View>
      </View>
    </SpeedyFooter>
  );
}

const useStyles = createThemedStyles((tokens, { KZBorder, KZSize }) =>
  StyleSheet.create({
    breakdown: {
      borderBottomWidth: KZBorder.width.thick,
      borderColor: tokens.KZStyleLineBordercolorSubtle,
    },
    items: { gap: KZSize.sm, paddingHorizontal: KZSize.lg, paddingVertical: KZSize.md },
    item: { flexDirection: 'row', gap: KZSize.lg },
    name: { flex: 1 },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: KZSize.lg,
      paddingHorizontal: KZSize.lg,
      paddingVertical: KZSize.md,
    },
    total: { flex: 1 },
    price: { flexDirection: 'row', alignItems: 'center', gap: KZSize.xs },
    shrinking: { flexShrink: 1 },
  }),
);
