import { StyleSheet } from 'react-native';
import { CertificateRow, RowList } from '@/insurance/certificate/CertificateRow';
import { detailStyles } from '@/insurance/certificate/details/detailStyles';
import type { InsuranceDetailInfo } from '@/insurance/certificate/insuranceDetailInfo';
import { EditIcon } from '@/kits/common/pictures/EditIcon';
import { InboxIcon } from '@/kits/common/pictures/InboxIcon';
import { ZNKCardView, ZNKHtmlText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { PlanSectionRow } from './PlanSectionRow';

interface CertificateClaimSectionProps {
  insuranceDetailInfo: InsuranceDetailInfo;
  isClaimListEnabled: boolean;
  onSubmitClaimButtonClick: () => void;
  onOpenClaimModal: () => void;
  onClickClaimList: () => void;
}

/** Every way to a claim. */
export const CertificateClaimSection = ({
  insuranceDetailInfo: { isClaimable, proceedClaimInfo, insurancePlanId },
  isClaimListEnabled,
  onSubmitClaimButtonClick,
  onOpenClaimModal,
  onClickClaimList,
}: CertificateClaimSectionProps) => (
  <ZNKCardView style={detailStyles.card}>
    <RowList>
      {isClaimable && (
        <CertificateRow
          Icon={EditIcon}
          title="ins_itinerary_certificate_claim_submit_your_claim_title"
          onPress={onSubmitClaimButtonClick}
        >
          <ZNKHtmlText
            addLineBreaks={false}
            htmlText={
              proceedClaimInfo ||
              getText('ins_itinerary_certificate_claim_submit_your_claim_subtitle')
            }
            style={styles.text}
            htmlStyles={htmlStyles}
          />
        </CertificateRow>
      )}
      <PlanSectionRow section="claim" plan={{ insurancePlanId }} onOpen={onOpenClaimModal} />
      {isClaimListEnabled && (
        <CertificateRow
          Icon={InboxIcon}
          title="ins_my_insurance_my_claim_list_button"
          onPress={onClickClaimList}
        />
      )}
    </RowList>
  </ZNKCardView>
);

const { color, typography } = appResources;

const styles = StyleSheet.create({
  text: { ...typography.uiTiny, color: color.uiDarkSecondary },
});

const htmlStyles = { b: { ...typography.uiTiny, color: color.uiBlueDark } };
