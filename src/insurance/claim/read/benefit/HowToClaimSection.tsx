import { StyleSheet } from 'react-native';
import { ClaimPart } from '@/insurance/claim/read/ClaimScroll';
import type { ClaimBenefitDetail } from '@/insurance/claim/read/claimRecords';
import { ZNKCardView } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { BenefitHtml } from './BenefitHtml';

/** The way to the insurer, for a claim that can't be made here. */
export const HowToClaimSection = ({
  isClaimable,
  howToClaim,
}: Pick<ClaimBenefitDetail, 'isClaimable' | 'howToClaim'>) =>
  isClaimable || !howToClaim ? null : (
    <ClaimPart title={getText('ins_claim_benefit_detail_how_to_claim')}>
      <ZNKCardView style={styles.card}>
        <BenefitHtml>{howToClaim}</BenefitHtml>
      </ZNKCardView>
    </ClaimPart>
  );

const styles = StyleSheet.create({ card: { padding: appResources.spacing.m } });
