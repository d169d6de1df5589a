import { StyleSheet, View } from 'react-native';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import { PriceRow } from './PriceRow';
import { RenewalSection } from './RenewalSection';
import { getTotalAdditionalBenefitPrice, getTotalPrice } from './renewalPrices';
import type { PricingItem, Protection } from './renewalReview';

interface RenewalPriceDetailsProps {
  pricingItems?: PricingItem[];
  /** Of all items. */
  totalPrice: CurrencyValue;
  /** For a car: what else was chosen. */
  selectedAdditionalProtection?: Protection[];
  onContinueClick: () => void;
}

/** What will be paid, part by part, and the way there. */
export function RenewalPriceDetails({
  pricingItems = [],
  totalPrice,
  selectedAdditionalProtection,
  onContinueClick,
}: RenewalPriceDetailsProps) {
  const items = pricingItems.map(({ label, price }) => ({ label, value: price?.currencyValue }));
  if (selectedAdditionalProtection) {
    items.push({
      label: getText('ins_car_insurance_renewal_total_price_additional_protection'),
      value: getTotalAdditionalBenefitPrice(selectedAdditionalProtection, totalPrice),
    });
  }
  return (
    <RenewalSection title={getText('ins_my_insurance_renewal_price_details')}>
      <View style={styles.rows}>
        {items.map(({ label, value }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two items may have the same label
          <PriceRow key={index} label={label} value={value} />
        ))}
        <View style={styles.total}>
          <ZNKText variant="title-2" style={styles.label}>
            {getText('ins_my_insurance_renewal_total')}
          </ZNKText>
          <ZNKText variant="title-2" ink="price">
            {currencyValueFormatter.format(
              getTotalPrice(totalPrice, selectedAdditionalProtection ?? []),
            )}
          </ZNKText>
        </View>
        <ZNKButton
          text={getText('ins_my_insurance_renewal_continue')}
          variant="main-cta"
          onPress={onContinueClick}
        />
      </View>
    </RenewalSection>
  );
}

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  rows: { gap: spacing.s, padding: spacing.m },
  label: { flex: 1 },
  total: {
    flexDirection: 'row',
    gap: spacing.s,
    paddingTop: spacing.s,
    marginBottom: spacing.xs,
    borderTopWidth: border.width.thin,
    borderColor: color.borderSubtle,
  },
});
