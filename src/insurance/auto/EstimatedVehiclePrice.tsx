import { StyleSheet, View } from 'react-native';
import type { AutoSubType } from '@/insurance/shared/insuranceConstants';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';

interface EstimatedVehiclePriceProps {
  productSubType: AutoSubType;
  estimatedPrice?: CurrencyValue;
}

/** For how much a motorcycle will be insured. A car's value isn't shown. */
export const EstimatedVehiclePrice = ({
  productSubType,
  estimatedPrice,
}: EstimatedVehiclePriceProps) =>
  productSubType === 'CAR' ? null : (
    <View style={styles.row}>
      <ZNKText style={styles.label}>
        {getText('ins_auto_form_motorcycle_estimated_price_label')}
      </ZNKText>
      <ZNKText style={styles.price}>{currencyValueFormatter.format(estimatedPrice) || '-'}</ZNKText>
    </View>
  );

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.m },
  label: { ...typography.weightMedium, flex: 1, color: color.uiDarkPrimary },
  price: { flexShrink: 1, color: color.uiDarkPrimary, textAlign: 'right' },
});
