import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ZNKButton, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { TurningChevron, useChevronTurn } from '@/kits/znk/controls/TurningChevron';
import { FoldingSection } from '@/kits/znk/overlays/FoldingSection';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';

interface PriceRow {
  key: string;
  title?: string;
  subtitle?: string;
  /** As it is shown. */
  price: string;
}

interface AdditionalBenefitPriceFooterProps {
  isCollapsed: boolean;
  onToggle: () => void;
  /** What the total is made of. */
  rows: PriceRow[];
  totalPrice: CurrencyValue;
  /** Stands right behind the total. */
  unitType?: string;
  onContinue: () => void;
  buttonLoading?: boolean;
}

/** The total of what is chosen, which opens upwards into its parts, and the way on. */
export function AdditionalBenefitPriceFooter({
  isCollapsed,
  onToggle,
  rows,
  totalPrice,
  unitType,
  onContinue,
  buttonLoading,
}: AdditionalBenefitPriceFooterProps) {
  const turn = useChevronTurn(!isCollapsed);
  const { height } = useWindowDimensions();
  const total = currencyValueFormatter.format(totalPrice);
  return (
    <View style={[styles.footer, { paddingBottom: ZNKUtil.getBottomInsetHeight() }]}>
      <View style={styles.header}>
        <ZNKTouchableWrapper
          onPress={onToggle}
          accessibilityState={{ expanded: !isCollapsed }}
          isFeedbackEnabled={false}
        >
          <View style={styles.total}>
            <View style={styles.label}>
              <TurningChevron
                turn={turn}
                width={16}
                height={16}
                accentColor={color.uiBluePrimary}
              />
              <ZNKText
                smartKey="ins_additional_benefit_total_price"
                variant="ui-tiny"
                ink="secondary"
              />
            </View>
            <ZNKText variant="title-1" ink="price">
              {total}
              <ZNKText variant="ui-tiny" ink="secondary">
                {unitType}
              </ZNKText>
            </ZNKText>
          </View>
        </ZNKTouchableWrapper>
        <ZNKButton
          smartKey="ins_additional_benefit_continue_button"
          buttonStyle={appResources.style.buttonMainCta}
          onPress={onContinue}
          loading={buttonLoading}
          style={styles.button}
        />
      </View>
      <FoldingSection collapsed={isCollapsed}>
        <ScrollView style={[styles.rows, { maxHeight: height / 2 }]}>
          {rows.map(({ key, title, subtitle, price }) => (
            <View key={key} style={styles.row}>
              <View style={styles.titles}>
                <ZNKText variant="ui-small" ink="secondary">
                  {title}
                </ZNKText>
                {subtitle ? <ZNKText style={styles.subtitle}>{subtitle}</ZNKText> : null}
              </View>
              <ZNKText variant="ui-small" style={styles.price}>
                {price}
              </ZNKText>
            </View>
          ))}
        </ScrollView>
        <View style={[styles.row, styles.sum]}>
          <ZNKText
            smartKey="ins_additional_benefit_price_you_pay"
            variant="title-3"
            ink="secondary"
            style={styles.titles}
          />
          <ZNKText variant="title-3" style={[styles.price, styles.sumPrice]}>
            {total}
          </ZNKText>
        </View>
      </FoldingSection>
    </View>
  );
}

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  footer: {
    backgroundColor: color.uiLightPrimary,
    borderTopWidth: border.width.thick,
    borderColor: color.uiLightStain,
  },
  header: { flexDirection: 'row', alignItems: 'center', paddingRight: spacing.m },
  total: { flex: 1, paddingLeft: spacing.m, paddingVertical: spacing.s },
  label: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  button: { height: 48 },
  rows: { borderTopWidth: border.width.thick, borderColor: color.uiLightStain },
  row: {
    flexDirection: 'row',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xs,
  },
  titles: { flex: 1 },
  subtitle: { ...typography.uiTiny, color: color.uiLightSecondary },
  price: { minWidth: 100, textAlign: 'right' },
  sum: { backgroundColor: color.uiLightStain },
  sumPrice: { minWidth: 120 },
});
