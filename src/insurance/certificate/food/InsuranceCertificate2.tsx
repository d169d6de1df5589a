/*
 * Shows the certificate of a meal's insurance, found by the insuranceBundleEatsId in the
 * navigation params. On opening, the screen sets its title and reports the visit, whether or not
 * there is an id. With an id a query fetches the certificate, and QueryPage hands the result to
 * the function that draws the page. The page combines the policy's card, rows for coverage, terms
 * and claim, and a link to the policy's document. Those rows share one plan object, which joins
 * the plan's id from the answer with the meal's id from the params.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  CertificatePage,
  CertificateSection,
  showMessage,
} from '@/insurance/certificate/CertificatePage';
import { RowList } from '@/insurance/certificate/CertificateRow';
import { fetchFoodCertificate } from '@/insurance/certificate/certificateActions';
import { detailStyles } from '@/insurance/certificate/details/detailStyles';
import { certificateHeader } from '@/insurance/certificate/header/certificateHeader';
import { InsuranceCertificateTracking } from '@/insurance/certificate/InsuranceCertificateTracking';
import { LinkCard } from '@/insurance/certificate/sections/LinkCard';
import { PlanSectionRow } from '@/insurance/certificate/sections/PlanSectionRow';
import type { CertificateParams } from '@/insurance/certificate/useCertificate';
import { DocumentIcon } from '@/insurance/plan-detail/DocumentIcon';
import { openLinkInAppBrowser } from '@/insurance/shared/inAppBrowser';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import { withSnackbar, ZNKCardView } from '@/kits/znk';
import type { WithSnackbarProps } from '@/kits/znk/controls/snackbar/withSnackbar';
import { getText } from '@/localisation/i18nFacade';
import { UserProviderModule } from '@/platform/UserProviderModule';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { FoodCertificateWidget } from './FoodCertificateWidget';

/** The policy of an insurance against food poisoning that came with a meal. */
function FoodCertificateScreen({ navigation, snackbar }: NavigationProps & WithSnackbarProps) {
  // Kept in state with an initialiser, so that a single tracking object is created and then lives
  // as long as the screen.
  const [tracking] = useState(() => new InsuranceCertificateTracking());
  const title = getText('ins_food_certificate_title');
  // An effect event sees the navigation and title of the latest render without being a dependency
  // of the effect. That matters because setParams itself changes the navigation state and brings
  // another render.
  const open = useEffectEvent(() => {
    navigation.setParams({ title });
    tracking.trackLoadSuccess(navigation);
  });
  // The empty list ties it to mounting. The visit is thus reported before the certificate arrives
  // and whatever becomes of the query.
  useEffect(() => open(), []);

  const { insuranceBundleEatsId }: CertificateParams = navigation.state.params ?? {};
  const fetchCertificate = useInsuranceRequest(fetchFoodCertificate);
  // Turned off by enabled as long as there is no id, so the empty default of insuranceBundleId is
  // never meant to be sent; it gives the argument a type without undefined.
  const query = useQuery(
    ['fetchFoodCertificate', insuranceBundleEatsId],
    async (insuranceBundleId: string | number = '') => {
      // Read when the request is made and not when the screen renders, so it is the locale of that
      // moment.
      const qvLocale = UserProviderModule.getLocale();
      const certificate = await fetchCertificate({ insuranceBundleId, qvLocale });
      // Without the policy there is no certificate.
      return certificate?.insuranceBundleEatsDetailInfo && certificate;
    },
    { enabled: Boolean(insuranceBundleEatsId) },
  );
  // Has to stay below the hooks, since React needs the same hooks in the same order on every
  // render. The effect above still runs, so a visit without a meal gets its title and its event
  // although nothing is drawn here.
  if (!insuranceBundleEatsId) return null;

  return (
    <QueryPage queries={[query]}>
      {(certificate) => {
        // The claim, terms and coverage rows need both ids, because the request for the plan's
        // details carries the two together, such as 5201 and "77".
        const plan = { insurancePlanId: certificate.insurancePlanId, insuranceBundleEatsId };
        // The subtitle takes the insurancePlanId of the policy's details, whereas the plan above
        // uses the one of the certificate itself. It falls back to an empty text before String is
        // applied, as String would turn undefined into the word "undefined". The message after
        // copying needs the snackbar, which is passed to the page as well.
        return (
          <CertificatePage
            navigation={navigation}
            snackbar={snackbar}
            title={title}
            subtitle={String(certificate.insuranceBundleEatsDetailInfo?.insurancePlanId ?? '')}
          >
            <CertificateSection title="ins_itinerary_certificate_detail_section" />
            <FoodCertificateWidget
              certificate={certificate}
              onCopyPolicyId={() =>
                showMessage(
                  snackbar,
                  getText('ins_itinerary_certificate_copy_to_clipboard_message'),
                )
              }
            />
            <CertificateSection title="ins_itinerary_certificate_product_info_section" />
            <ZNKCardView style={detailStyles.card}>
              <RowList>
                <PlanSectionRow section="coverage" plan={plan} />
                <PlanSectionRow section="terms" plan={plan} />
              </RowList>
            </ZNKCardView>
            <LinkCard
              Icon={DocumentIcon}
              description={certificate.policyCertificateText}
              link={certificate.linkPolicyCertificateText}
              onPress={() => openLinkInAppBrowser(certificate.linkPolicyCertificate)}
            />
            <CertificateSection title="ins_itinerary_certificate_claim_section" />
            <ZNKCardView style={detailStyles.card}>
              <PlanSectionRow section="claim" plan={plan} />
            </ZNKCardView>
          </CertificatePage>
        );
      }}
    </QueryPage>
  );
}

/**
 * withSnackbar is the inner wrapper that gives the screen its snackbar prop. The navigationOptions
 * are put on the outermost component, because that is the one a navigator receives and reads them
 * from.
 */
export const InsuranceCertificate2 = Object.assign(
  wrapScreen(withSnackbar(FoodCertificateScreen)),
  {
    navigationOptions: certificateHeader,
  },
);
