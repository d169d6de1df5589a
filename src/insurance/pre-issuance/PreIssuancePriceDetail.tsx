import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import type { InvoiceRendering } from './reviewRecords';
import { reviewStyles } from './reviewStyles';

interface PreIssuancePriceDetailProps {
  invoiceRendering: InvoiceRendering;
}

export const PreIssuancePriceDetail = memo(function PreIssuancePriceDetail({
  invoiceRendering: { orderEntries = [], unpaid },
}: PreIssuancePriceDetailProps) {
  return (
    <View style={reviewStyles.block}>
      {orderEntries.map((entry, index) => (
        <View key={flatListKeyExtractor(entry, index)} style={[styles.row, reviewStyles.divided]}>
          <ZNKText variant="ui-small" style={styles.title}>
            {entry.title}
          </ZNKText>
          <ZNKText variant="ui-small" style={styles.price}>
            {entry.price}
          </ZNKText>
        </View>
      ))}
      <View style={[styles.row, styles.total]}>
        <ZNKText variant="title-2" style={styles.title}>
          {getText('ins_itinerary_pre_issuance_total_price')}
        </ZNKText>
        <ZNKText variant="title-2" style={styles.price}>
          {unpaid}
        </ZNKText>
      </View>
    </View>
  );
});

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.m, padding: spacing.m },
  title: { flex: 1 },
  price: { maxWidth: '60%', textAlign: 'right' },
  total: { backgroundColor: color.uiLightStain },
});
