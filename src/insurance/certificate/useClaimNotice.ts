import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { ScrollView } from 'react-native';
import { CLAIM_TAB } from '@/insurance/my-insurance/myInsuranceParams';
import { ROUTE_INSURANCE_MY_INSURANCE } from '@/insurance/root/insuranceRouteNames';
import type { WithSnackbarProps } from '@/kits/znk/controls/snackbar/withSnackbar';
import { getText } from '@/localisation/i18nFacade';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import type { ClaimedPolicy, InsuranceCertificateTracking } from './InsuranceCertificateTracking';
import type { CertificateParams } from './useCertificate';

/** By then the page stands still, in milliseconds. */
const DELAY = 500;

interface ClaimNoticeOptions extends NavigationProps, WithSnackbarProps {
  tracking: InsuranceCertificateTracking;
  claimedPolicy: ClaimedPolicy;
  scroller: RefObject<ScrollView | null>;
}

/** Tells those who come back from an insurer's own page that their claim has arrived, and where to follow it. */
export function useClaimNotice({
  navigation,
  snackbar,
  tracking,
  claimedPolicy,
  scroller,
}: ClaimNoticeOptions): void {
  const show = useEffectEvent(() => {
    tracking.trackClaimSnackbarLoad(claimedPolicy);
    scroller.current?.scrollToEnd();
    snackbar?.show({
      title: getText('ins_itinerary_certificate_claim_provider_success_title'),
      message: getText('ins_itinerary_certificate_claim_provider_success_message'),
      actionText: getText('ins_itinerary_certificate_claim_provider_success_cta_button'),
      variant: 'POSITIVE',
      position: 'bottom',
      version: 2,
      duration: 5000,
      actionOnPress() {
        tracking.trackClaimSnackbarClick(claimedPolicy);
        navigation.navigate(ROUTE_INSURANCE_MY_INSURANCE, { initialPage: CLAIM_TAB });
      },
    });
  });

  const { provider, success }: CertificateParams = navigation.state.params ?? {};
  const hasClaimed = Boolean(provider) && success === '1';
  useEffect(() => {
    if (!hasClaimed) return;
    const timer = setTimeout(() => show(), DELAY);
    return () => clearTimeout(timer);
  }, [hasClaimed]);
}
