import { StyleSheet, View } from 'react-native';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import { LineIcon } from '@/kits/common/pictures/LineIcon';
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { CdnImage } from '@/shared/images/CdnImage';
import type { RenewalReviewResponse } from './renewalReview';

interface RenewalPolicySummaryCardProps {
  renewalReviewResponse: RenewalReviewResponse;
}

/** Who or what is insured, and from when to when. */
export function RenewalPolicySummaryCard({
  renewalReviewResponse: review,
}: RenewalPolicySummaryCardProps) {
  const isHome = review.productType === PRODUCT_TYPE.PROPERTY;
  const isPerson = !isHome && review.productType !== PRODUCT_TYPE.AUTO;
  return (
    <ZNKCardView style={styles.card}>
      <View style={styles.header}>
        <CdnImage source={{ uri: review.productIcon }} resizeMode="contain" style={styles.icon} />
        <ZNKText variant="ui-tiny" ink="secondary" style={styles.side}>
          {review.productTypeName}
        </ZNKText>
      </View>
      {isHome && <Lines title={review.coverageTitle} text={review.coverageDescription} />}
      {isPerson ? (
        <>
          <ZNKText variant="title-2">{review.personName}</ZNKText>
          <View style={styles.row}>
            <ZNKText variant="ui-small" ink="secondary" style={styles.side}>
              {getText('ins_my_insurance_renewal_dob')}
            </ZNKText>
            <ZNKText variant="ui-small" style={styles.end}>
              {review.personBirthdate}
            </ZNKText>
          </View>
        </>
      ) : (
        <Lines title={review.policyTitle || '-'} text={review.policyDescription || '-'} />
      )}
      <View style={styles.separator} />
      <View style={styles.row}>
        <View style={styles.side}>
          <ZNKText variant="ui-tiny" ink="secondary">
            {getText('ins_my_insurance_renewal_start_date')}
          </ZNKText>
          <ZNKText variant="title-3">{review.startDate}</ZNKText>
        </View>
        <View style={styles.duration}>
          <LineIcon path="M4 12h16M13 5l7 7-7 7" accentColor={color.uiDarkSecondary} />
          {!isPerson && (
            <ZNKText variant="ui-tiny" ink="secondary" style={styles.centred}>
              {review.policyDuration || '-'}
            </ZNKText>
          )}
        </View>
        <View style={styles.side}>
          <ZNKText variant="ui-tiny" ink="secondary" style={styles.end}>
            {getText('ins_my_insurance_renewal_end_date')}
          </ZNKText>
          <ZNKText variant="title-3" style={styles.end}>
            {review.endDate}
          </ZNKText>
        </View>
      </View>
    </ZNKCardView>
  );
}

const Lines = ({ title, text }: { title?: string; text?: string }) => (
  <View>
    <ZNKText variant="title-2">{title}</ZNKText>
    <ZNKText variant="ui-small" ink="secondary">
      {text}
    </ZNKText>
  </View>
);

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  card: { gap: spacing.s, margin: spacing.m, marginBottom: spacing.l, padding: spacing.m },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  icon: { width: 16, height: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.s },
  side: { flex: 1 },
  end: { textAlign: 'right' },
  separator: { height: border.width.thin, backgroundColor: color.borderSubtle },
  duration: { alignItems: 'center', maxWidth: '33%' },
  centred: { textAlign: 'center' },
});
