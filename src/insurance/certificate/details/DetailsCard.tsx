/*
 * Lays out the card that CertificateDetailsCard and FoodCertificateWidget share, from top to
 * bottom: the policy's number, its documents, the product with its plan and insurer's logo, the
 * coverage with its dates, and the insured. It only arranges what it is given; the callers pick
 * the values out of their own kinds of policy and pass ready elements for the documents and the
 * insured.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { CdnImage } from '@/shared/images/CdnImage';
import { CopyPill } from './CopyPill';
import { detailStyles } from './detailStyles';
import { LabelledText } from './LabelledText';

interface DetailsCardProps {
  /**
   * Shown as it comes, so a caller that has only a text key must translate it first, as
   * FoodCertificateWidget does.
   */
  policyIdText?: string;
  /**
   * Without it the caption stays and the pill is left out, because CopyPill draws nothing for a
   * missing text.
   */
  policyId?: string;
  onCopyPolicyId?: () => void;
  /** Below the policy's number. */
  documents?: ReactNode;
  productName?: string;
  planName?: string;
  /**
   * An address, fitted whole into a box of 80 by 30, so logos of other proportions are scaled and
   * not cropped.
   */
  insurerLogo?: string;
  /** Some products tell it elsewhere. */
  coverage?: { details?: string; startDate?: string; endDate?: string };
  /** Whom or what the policy insures. */
  children?: ReactNode;
}

/** What every policy says of itself. */
export const DetailsCard = ({
  policyIdText,
  policyId,
  onCopyPolicyId,
  documents,
  productName,
  planName,
  insurerLogo,
  coverage,
  children,
}: DetailsCardProps) => (
  <ZNKCardView style={detailStyles.card}>
    <View style={styles.policy}>
      <ZNKText variant="ui-small" ink="secondary">
        {policyIdText}
      </ZNKText>
      <CopyPill text={policyId} onCopied={onCopyPolicyId} />
    </View>
    {documents}
    <View style={[detailStyles.block, styles.plan]}>
      <View style={styles.planTexts}>
        <ZNKText variant="title-3">{productName}</ZNKText>
        <ZNKText variant="ui-small" ink="secondary">
          {planName}
        </ZNKText>
      </View>
      <CdnImage source={{ uri: insurerLogo }} resizeMode="contain" style={styles.logo} />
    </View>
    {coverage && (
      <View style={detailStyles.block}>
        <LabelledText label="ins_itinerary_certificate_coverage" text={coverage.details} />
        <View style={styles.dates}>
          <View style={styles.date}>
            <LabelledText
              label="ins_itinerary_certificate_coverage_start_date"
              text={coverage.startDate}
            />
          </View>
          <View style={styles.date}>
            <LabelledText
              label="ins_itinerary_certificate_coverage_end_date"
              text={coverage.endDate}
            />
          </View>
        </View>
      </View>
    )}
    {children}
  </ZNKCardView>
);

const { spacing } = appResources;

/**
 * The number's row wraps, so a pill that doesn't fit beside the caption moves below it. The two
 * dates share their row equally, as each has a flex of 1.
 */
const styles = StyleSheet.create({
  policy: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.xs,
    padding: spacing.m,
  },
  plan: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  planTexts: { flex: 1 },
  logo: { width: 80, height: 30 },
  dates: { flexDirection: 'row', gap: spacing.s, marginTop: spacing.s },
  date: { flex: 1 },
});
