import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import { CdnImage } from '@/shared/images/CdnImage';
import { PolicyDates } from './PolicyDates';
import type { ReviewedInsurance } from './reviewRecords';
import { reviewStyles } from './reviewStyles';

interface PreIssuanceInsuranceListProps {
  insuranceList?: ReviewedInsurance[];
}

export const PreIssuanceInsuranceList = memo(function PreIssuanceInsuranceList({
  insuranceList = [],
}: PreIssuanceInsuranceListProps) {
  return (
    <View style={styles.list}>
      {insuranceList.map((insurance, index) => (
        <ZNKCardView key={flatListKeyExtractor(insurance, index)} style={reviewStyles.part}>
          <View style={styles.row}>
            <CdnImage
              source={{ uri: insurance.productIcon }}
              resizeMode="contain"
              style={styles.icon}
            />
            <ZNKText variant="title-3" style={styles.text}>
              {insurance.productName}
            </ZNKText>
          </View>
          {insurance.coverageInfo && <PolicyDates {...insurance.coverageInfo} />}
          <View style={styles.row}>
            <ZNKText variant="ui-small" style={styles.text}>
              {insurance.planName}
            </ZNKText>
            <CdnImage
              source={{ uri: insurance.providerLogo }}
              resizeMode="contain"
              style={styles.logo}
            />
          </View>
        </ZNKCardView>
      ))}
    </View>
  );
});

const { spacing } = appResources;

const styles = StyleSheet.create({
  list: { gap: spacing.xs, marginHorizontal: spacing.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  icon: { width: 16, height: 16 },
  text: { flex: 1 },
  logo: { width: 64, height: 24 },
});
