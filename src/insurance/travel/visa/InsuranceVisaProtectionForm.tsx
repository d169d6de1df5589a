import { useState } from 'react';
import { ProductForm } from '@/insurance/product-form/page/ProductForm';
import { ProductFormPage } from '@/insurance/product-form/page/ProductFormPage';
import { useProductForm } from '@/insurance/product-form/page/useProductForm';
import { ROUTE_INSURANCE_VISA_PROTECTION_PLAN_LIST } from '@/insurance/root/insuranceRouteNames';
import {
  FLIGHT_PRODUCT_SUB_TYPE,
  LANDING_PAGE_TYPE,
  PRODUCT_TYPE,
} from '@/insurance/shared/insuranceConstants';
import { getText } from '@/localisation/i18nFacade';
import { getRandomString } from '@/shared/forms/bookingFormUtils';
import { LoadingPopup } from '@/shared/modals/LoadingPopup';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import type { ServiceError } from '@/shared/services/ServiceError';
import { VisaProtectionFormTracking } from './VisaProtectionFormTracking';

const product = {
  productType: PRODUCT_TYPE.FLIGHT,
  productSubType: FLIGHT_PRODUCT_SUB_TYPE.FLIGHT_VISA,
};
const banner = LANDING_PAGE_TYPE.VISA_PROTECTION;

/** Asks what the backend wants to know of a trip whose visa may be refused. */
function VisaProtectionForm({ navigation }: NavigationProps) {
  const [tracking] = useState(() => new VisaProtectionFormTracking());
  /** Joins the events of this search with those of its plans. */
  const [searchId] = useState(getRandomString);
  const { form, submit, isSubmitting } = useProductForm({
    product,
    onAccepted: ({ insuranceProductSpec }) => {
      tracking.trackFormSubmit({
        ...insuranceProductSpec?.insuranceSpecFlight,
        status: true,
        searchId,
      });
      navigation.navigate(ROUTE_INSURANCE_VISA_PROTECTION_PLAN_LIST, {
        productType: insuranceProductSpec?.productType,
        productSubType: insuranceProductSpec?.productSubType,
        insuranceProductSpec,
        searchId,
      });
    },
    onFailed: (answer) => tracking.trackFormSubmit({ answer, status: false, searchId }),
  });
  return (
    <ProductFormPage
      product={product}
      banner={banner}
      listeners={{
        onLoaded: () => tracking.trackLoadSuccess(navigation, { searchId }),
        onFailed: (error) =>
          tracking.trackLoadError(navigation, {
            errorMessage: getErrorMessage(error) || getText('ins_general_error'),
          }),
      }}
      emptyTitle="ins_general_not_available_data"
    >
      {({ components }) => (
        <>
          <LoadingPopup visible={isSubmitting} />
          <ProductForm
            ref={form}
            banner={banner}
            components={components}
            onSubmit={submit}
            submitKey="ins_visa_protection_form_submit_button_text"
          />
        </>
      )}
    </ProductFormPage>
  );
}

const getErrorMessage = ({ response }: ServiceError) =>
  (response?.data as { errorMessage?: string } | undefined)?.errorMessage;

export const InsuranceVisaProtectionForm = Object.assign(wrapScreen(VisaProtectionForm), {
  navigationOptions: () => ({ title: getText('ins_visa_protection_form_page_title') }),
});
