import { StyleSheet, View } from 'react-native';
import {
  DISPLAY_LOWEST_PREMIUM,
  handleGetDisplayedPrice,
  handleGetSelectedPremium,
} from '@/insurance/shared/installmentPrices';
import type { InsurancePlanDetailData } from '@/insurance/shared/insurancePlanDetail';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { currencyValueFormatter } from '@/shared/money/currencyValueFormatter';

const { format } = currencyValueFormatter;

interface PlanDetailFooterProps {
  insurancePlanDetail: InsurancePlanDetailData;
  onSelect: () => void;
}

/** The price of a plan, or one of its instalments, and the way to buy it. */
export function PlanDetailFooter({ insurancePlanDetail, onSelect }: PlanDetailFooterProps) {
  const { note, price, unit } = getQuote(insurancePlanDetail);
  return (
    <View style={styles.footer}>
      <View style={styles.row}>
        <View style={styles.quote}>
          {note ? <ZNKText style={styles.small}>{note}</ZNKText> : null}
          <ZNKText style={styles.price}>
            {price}
            {unit ? <ZNKText style={styles.small}>{unit}</ZNKText> : null}
          </ZNKText>
        </View>
        <ZNKButton
          smartKey="ins_plan_detail_footer_button"
          buttonStyle={appResources.style.buttonMainCta}
          onPress={onSelect}
          style={styles.button}
        />
      </View>
      <View style={{ height: ZNKUtil.getBottomInsetHeight() }} />
    </View>
  );
}

function getQuote(detail: InsurancePlanDetailData) {
  const { totalPrice, totalPriceUnitDesc, installmentDisplay } = detail;
  const plan = { ...detail, price: totalPrice };
  const premium = handleGetSelectedPremium(plan);
  if (!premium) {
    return { note: totalPriceUnitDesc, price: format(handleGetDisplayedPrice(plan) ?? totalPrice) };
  }
  const { paymentFrequency: frequency = 1, paymentFrequencyUnitType: unit } = premium;
  const price = format(premium.price);
  return installmentDisplay === DISPLAY_LOWEST_PREMIUM
    ? { note: getText('ins_plan_list_starts_from'), price, unit }
    : {
        note: getText('ins_plan_list_up_to'),
        price: getText('ins_plan_detail_price_format', { price, frequency }),
        unit,
      };
}

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  footer: {
    backgroundColor: color.uiLightPrimary,
    borderTopWidth: border.width.thick,
    borderColor: color.uiLightNeutral,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  quote: { flex: 1 },
  small: { ...typography.uiTiny, color: color.uiDarkSecondary },
  price: { ...typography.uiBaseline, ...typography.weightBold, color: color.uiOrangePrimary },
  button: { minWidth: 106, height: 48 },
});
