import { ScrollView, StyleSheet } from 'react-native';
import { readRecord } from '@/insurance/certificate/readRecord';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { ModalHeader } from '@/shared/modals/ModalHeader';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { popRoute } from '@/shared/navigation/routeActions';
import type { NavigationOptions } from '@/shared/navigation/types';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { PreIssuanceReview } from './PreIssuanceReview';
import { fetchInvoiceRendering, fetchReview } from './preIssuanceActions';
import { REVIEW_BACKGROUND } from './reviewStyles';

/** Names the booking that is reviewed, and its invoice. */
interface BookingReference {
  bookingId: string;
  invoiceId: string;
  /** Opens the invoice. */
  auth: string;
}

/** A review of an insurance before it is issued. */
function PreIssuanceReviewScreen({ navigation }: NavigationProps) {
  const reference = readRecord<BookingReference>(navigation.getParam('bookingReference'));
  const askForReview = useInsuranceRequest(fetchReview);
  const askForInvoice = useInsuranceRequest(fetchInvoiceRendering);
  const query = useQuery(
    ['fetchReview', reference],
    async ({ bookingId, invoiceId, auth }: Partial<BookingReference>) => {
      if (!bookingId) return undefined;
      const [reviewData, invoiceRendering] = await Promise.all([
        askForReview({ agentBookingId: bookingId }),
        askForInvoice({ invoiceId, auth }),
      ]);
      return reviewData && invoiceRendering && { reviewData, invoiceRendering };
    },
  );
  return (
    <QueryPage queries={[query]}>
      {(review) => (
        <ScrollView
          style={styles.page}
          contentContainerStyle={{ paddingBottom: ZNKUtil.getBottomInsetHeight() }}
        >
          <PreIssuanceReview {...review} />
        </ScrollView>
      )}
    </QueryPage>
  );
}

/** From the payment it is opened above another page, and closed rather than left. */
function navigationOptions({ navigation }: NavigationProps): NavigationOptions {
  const title = getText('ins_itinerary_pre_issuance_page_title');
  if (!navigation.getParam('isInsurancePaymentReview')) return { title, headerRight: null };
  return {
    header: (
      <ModalHeader
        title={title}
        themeColor={appResources.color.brandKarvelBlue}
        onCloseButtonPress={() => navigation.dispatch(popRoute())}
      />
    ),
  };
}

export const InsurancePreIssuance = Object.assign(wrapScreen(PreIssuanceReviewScreen), {
  navigationOptions,
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: REVIEW_BACKGROUND } });
