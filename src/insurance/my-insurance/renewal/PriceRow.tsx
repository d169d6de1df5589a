import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';

/** What something costs, or is worth. */
export const PriceRow = ({ label, value }: { label?: string; value?: CurrencyValue }) => (
  <View style={styles.row}>
    <ZNKText variant="ui-small" ink="secondary" style={styles.label}>
      {label}
    </ZNKText>
    <ZNKText variant="ui-small">{currencyValueFormatter.format(value)}</ZNKText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: appResources.spacing.s },
  label: { flex: 1 },
});
