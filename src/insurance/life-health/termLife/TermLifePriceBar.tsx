import { StyleSheet, View } from 'react-native';
import type { InsurancePlan } from '@/insurance/shared/insurancePlan';
import { ZNKButton, ZNKHtmlText, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { currencyValueFormatter } from '@/shared/money/currencyValueFormatter';

interface TermLifePriceBarProps {
  /** As it is priced for the customer. */
  plan?: InsurancePlan;
  onChangePlan: () => void;
}

/** What the chosen plan costs a year, and the way to another one. */
export function TermLifePriceBar({ plan, onChangePlan }: TermLifePriceBarProps) {
  if (!plan) return null;
  const { totalPrice, strikethroughPrice, planName, insurancePlanBenefitList } = plan;
  return (
    <View>
      <View style={[styles.row, styles.priceRow]}>
        <ZNKText variant="title-3" style={styles.label}>
          {getText('ins_term_life_new_price_label')}
        </ZNKText>
        <View style={styles.prices}>
          {strikethroughPrice && (
            <ZNKText variant="ui-tiny" style={styles.formerPrice}>
              {currencyValueFormatter.format(strikethroughPrice)}
            </ZNKText>
          )}
          <ZNKText variant="title-3" style={styles.price}>
            {currencyValueFormatter.format(totalPrice)}
          </ZNKText>
        </View>
      </View>
      <View style={[styles.row, styles.planRow]}>
        <View style={styles.plan}>
          <ZNKText variant="title-3" numberOfLines={1} style={styles.name}>
            {planName}
          </ZNKText>
          <ZNKHtmlText
            htmlText={insurancePlanBenefitList?.[0]?.benefitSubtitle}
            htmlStyles={htmlStyles}
            addLineBreaks={false}
          />
        </View>
        <ZNKButton
          variant={ZNKButton.VARIANT.TEXT}
          text={getText('ins_term_life_new_price_change_btn_label')}
          onPress={onChangePlan}
        />
      </View>
    </View>
  );
}

const { color, spacing, typography } = appResources;

const htmlStyles = StyleSheet.create({
  p: {
    ...typography.uiTiny,
    lineHeight: 20,
    marginTop: spacing.xxs,
    color: color.uiDarkSecondary,
  },
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.m,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  priceRow: { backgroundColor: color.uiLightPrimary },
  label: { flexShrink: 1, color: color.uiDarkNeutral },
  prices: { flexShrink: 1, alignItems: 'flex-end' },
  formerPrice: {
    marginBottom: spacing.xxs,
    textDecorationLine: 'line-through',
    color: color.uiDarkSecondary,
  },
  price: { color: color.uiOrangePrimary },
  planRow: { backgroundColor: color.uiLightNeutral },
  plan: { flex: 1 },
  name: { color: color.uiDarkNeutral },
});
