import { useEffect, useState } from 'react';
import { FC_HIDE_CERTIFICATE_CLAIM_LIST } from '@/insurance/shared/insuranceFeatureKeys';
import { withSnackbar } from '@/kits/znk';
import { featureControlService } from '@/shared/featureControl/featureControlService';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { CertificateContent, type CertificateScreenProps } from './CertificateContent';
import { certificateHeader } from './header/certificateHeader';
import { readCertificateRequest, useCertificate } from './useCertificate';
import { useRenewal } from './useRenewal';

/** One policy after its purchase: its documents, what it covers, and the ways to help and to claims. */
function CertificateScreen(props: CertificateScreenProps) {
  const { booking, insuranceBookingItemId } = readCertificateRequest(props.navigation);
  const certificate = useCertificate({ booking, insuranceBookingItemId });
  const { data } = certificate;
  const renewal = useRenewal(data?.itinerary?.itineraryId ?? insuranceBookingItemId, Boolean(data));
  const isClaimListEnabled = useIsClaimListEnabled();
  return (
    <QueryPage queries={[certificate, renewal]}>
      {(loaded, renewalOffer) => (
        <CertificateContent
          {...props}
          {...loaded}
          renewalOffer={renewalOffer}
          isClaimListEnabled={isClaimListEnabled}
        />
      )}
    </QueryPage>
  );
}

/** The setting hides the list by being there at all. */
function useIsClaimListEnabled(): boolean {
  const [isEnabled, setIsEnabled] = useState(false);
  useEffect(() => {
    featureControlService.getFeature(FC_HIDE_CERTIFICATE_CLAIM_LIST).then(
      (feature) => setIsEnabled(!feature),
      () => {},
    );
  }, []);
  return isEnabled;
}

export const InsuranceCertificate = Object.assign(wrapScreen(withSnackbar(CertificateScreen)), {
  navigationOptions: certificateHeader,
});
