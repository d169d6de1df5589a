import { StyleSheet, View, type ViewProps } from 'react-native';
import { PriceBefore } from '@/insurance/speedy/PriceBefore';
import { SpeedyFooter } from '@/insurance/speedy/SpeedyFooter';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { KZButton, KZText, useKZTheme } from '@/kits/kz';
import { createThemedStyles } from '@/kits/kz/theme/createThemedStyles';

export interface SpeedyDetailFooterProps extends Pick<ViewProps, 'onLayout'> {
  price: string;
  /** Before a discount. */
  basePrice?: string;
  recipientInfo?: string;
  onActionButtonClick: () => void;
  actionButtonLabel: string;
  /** In place of the button once the plan is selected. */
  addedLabel: string;
  isAdded: boolean;
  /** Whether the button books the plan, which is selected already. */
  isQuickFlow: boolean;
  isActionButtonLoading: boolean;
}

export function SpeedyDetailFooter({
  price,
  basePrice,
  recipientInfo,
  onActionButtonClick,
  actionButtonLabel,
  addedLabel,
  isAdded,
  isQuickFlow,
  isActionButtonLoading,
  onLayout,
}: SpeedyDetailFooterProps) {
  const { KZComponents } = useKZTheme();
  const styles = useStyles();
  return (
    <SpeedyFooter recipientInfo={recipientInfo} onLayout={onLayout}>
      <View style={styles.row}>
        <View style={styles.prices}>
          <PriceBefore>{basePrice}</PriceBefore>
          <KZText variant="uiHuge" ink="KZStyleTextInkPrice">
            {price}
          </KZText>
        </View>
        {isAdded && !isQuickFlow ? (
          <View style={styles.added}>
            <CheckIcon width={16} height={16} accentColor={KZComponents.KZStyleIconInkMuted} />
            <KZText variant="uiLarge" ink="KZStyleTextInkMuted" style={styles.shrinking}>
              {addedLabel}
            </KZText>
          </View>
        ) : (
          <View style={styles.shrinking}>
            <KZButton
              label={actionButtonLabel}
              size="LARGE"
              TrailingIcon={isQuickFlow ? undefined : PlusIcon}
              loading={isQuickFlow && isActionButtonLoading}
              onPress={onActionButtonClick}
            />
          </View>
        )}
      </View>
    </SpeedyFooter>
  );
}

const useStyles = createThemedStyles((_tokens, { KZSize }) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: KZSize.lg,
      minHeight: 72,
      paddingHorizontal: KZSize.lg,
      paddingVertical: KZSize.md,
    },
    prices: { flex: 1 },
    added: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: KZSize.xs },
    shrinking: { flexShrink: 1 },
  }),
);
