import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import {
  ROUTE_INSURANCE_MY_INSURANCE_RENEWAL,
  ROUTE_INSURANCE_MY_INSURANCE_RENEWAL_PROPERTY,
} from '@/insurance/root/insuranceRouteNames';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { WithSnackbarProps } from '@/kits/znk/controls/snackbar/withSnackbar';
import { getText } from '@/localisation/i18nFacade';
import { UserProviderModule } from '@/platform/UserProviderModule';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { CertificatePage, CertificateSection, showMessage } from './CertificatePage';
import { type RenewalCheckingResult, resendECertificate } from './certificateActions';
import { CertificateDetailsCard } from './details/CertificateDetailsCard';
import { InsuranceCertificateTracking } from './InsuranceCertificateTracking';
import { BookingDetailsHelp } from './itinerary/BookingDetailsHelp';
import { BookingDetailsPrice } from './itinerary/BookingDetailsPrice';
import { itineraryBridge } from './itinerary/itineraryBridge';
import { readRecord } from './readRecord';
import { CertificateClaimSection } from './sections/CertificateClaimSection';
import { CertificateCoverageCard } from './sections/CertificateCoverageCard';
import { CertificateDisclaimerCarousel } from './sections/CertificateDisclaimerCarousel';
import { ClaimProviderModal } from './sections/ClaimProviderModal';
import { InsuranceContactUsButton } from './sections/InsuranceContactUsButton';
import { RenewalCheckingBox } from './sections/RenewalCheckingBox';
import { ResendCertificateSection } from './sections/ResendCertificateSection';
import { type Certificate, readCertificateRequest } from './useCertificate';
import { useClaimNotice } from './useClaimNotice';
import { useClaims } from './useClaims';

export type CertificateScreenProps = NavigationProps & WithSnackbarProps;

interface CertificateContentProps extends CertificateScreenProps, Certificate {
  renewalOffer: RenewalCheckingResult;
  isClaimListEnabled: boolean;
}

export function CertificateContent({
  navigation,
  snackbar,
  policy,
  itinerary,
  title,
  bookingId,
  renewalOffer,
  isClaimListEnabled,
}: CertificateContentProps) {
  const [tracking] = useState(() => new InsuranceCertificateTracking());
  const scroller = useRef<ScrollView>(null);
  const resend = useInsuranceRequest(resendECertificate);

  const { booking, key, insuranceBookingItemId: askedId } = readCertificateRequest(navigation);
  const insuranceBookingItemId = itinerary?.itineraryId ?? askedId;
  const claimedPolicy = {
    policy_id: policy.insurancePolicyId,
    agent_booking_id: booking ? key.bookingId : policy.insuranceMainProduct?.mainProductBookingId,
    provider_name: policy.insuranceProvider?.insuranceProviderName,
  };
  const claims = useClaims({
    navigation,
    tracking,
    policy,
    claimedPolicy,
    insuranceBookingItemId: key.itineraryId || insuranceBookingItemId,
  });

  const reportLoad = useEffectEvent(() => {
    // A booking that only the host knows isn’t counted.
    if (askedId) tracking.trackPolicyLoad(navigation, policy);
  });
  useEffect(() => reportLoad(), []);

  useClaimNotice({ navigation, tracking, claimedPolicy, snackbar, scroller });

  const sayCopied = useCallback(
    () => showMessage(snackbar, getText('ins_itinerary_certificate_copy_to_clipboard_message')),
    [snackbar],
  );
  const reportDocument = useCallback(
    (position: number) => tracking.trackClickEPolicyButton(policy, position),
    [tracking, policy],
  );

  const renewPolicy = () => {
    tracking.trackRenewClick(insuranceBookingItemId);
    navigation.push(
      policy.insuranceProductType === PRODUCT_TYPE.PROPERTY
        ? ROUTE_INSURANCE_MY_INSURANCE_RENEWAL_PROPERTY
        : ROUTE_INSURANCE_MY_INSURANCE_RENEWAL,
      // The backend gets its record back as it wrote it.
      { insuranceBookingItemId, bookingIdentifier: booking && readRecord(booking) },
    );
  };

  async function resendCertificate(): Promise<string | undefined> {
    tracking.trackResendECertificateClick();
    const failure = getText('ins_itinerary_certificate_resend_error_message');
    try {
      const { status, message } = await resend({ insuranceBookingItemId });
      if (status !== 'SUCCESS') return (status === 'FAILED' && message) || failure;
      showMessage(snackbar, message || getText('ins_itinerary_certificate_resend_success_message'));
      return undefined;
    } catch {
      return failure;
    }
  }

  const opened = {
    bookingIdentifier: booking,
    entryPoint: navigation.getParam('entryPoint') ?? itineraryBridge.entryPoint.others,
  };
  return (
    <>
      <CertificatePage
        navigation={navigation}
        snackbar={snackbar}
        scrollRef={scroller}
        title={title}
        subtitle={bookingId && getText('ins_itinerary_certificate_page_subtitle', { bookingId })}
      >
        {Array.isArray(policy.disclaimers) && (
          <CertificateDisclaimerCarousel disclaimers={policy.disclaimers} />
        )}
        <RenewalCheckingBox {...renewalOffer} onRenewPolicy={renewPolicy} />
        <CertificateSection title="ins_itinerary_certificate_detail_section" />
        <CertificateDetailsCard
          insuranceDetailInfo={policy}
          country={UserProviderModule.getCountry()}
          onCopyPolicyId={sayCopied}
          onDownloadEPolicy={reportDocument}
        />
        <CertificateSection title="ins_itinerary_certificate_product_info_section" />
        <CertificateCoverageCard
          plan={{ insurancePlanId: policy.insurancePlanId }}
          insuranceBookingItemId={insuranceBookingItemId}
          hasAdditionalBenefit={policy.hasAdditionalBenefit}
          onOpenTncModal={tracking.trackTncClick}
          onOpenPlanCoverageModal={tracking.trackCoverageClick}
        />
        {policy.isResendEmailInECertificate && (
          <ResendCertificateSection
            bookingEmail={policy.bookingEmail}
            onResendCertificate={resendCertificate}
          />
        )}
        <CertificateSection title="ins_itinerary_certificate_claim_section" />
        <CertificateClaimSection
          insuranceDetailInfo={policy}
          isClaimListEnabled={isClaimListEnabled}
          onSubmitClaimButtonClick={claims.submitClaim}
          onOpenClaimModal={tracking.trackClaimClick}
          onClickClaimList={claims.openClaimList}
        />
        {itinerary && (
          <>
            <BookingDetailsHelp itinerary={opened}>
              <InsuranceContactUsButton bookingId={itinerary.bookingId} />
            </BookingDetailsHelp>
            <BookingDetailsPrice itinerary={itinerary} entryPoint={opened.entryPoint} />
          </>
        )}
      </CertificatePage>
      <ClaimProviderModal {...claims.insurerPage} />
    </>
  );
}
