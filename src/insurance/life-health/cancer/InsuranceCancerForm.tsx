/*
 * Runs the cancer form whose answers lead to its own list of plans. ProductFormPage supplies the
 * offer, useProductForm holds the form's ref and does the submitting, and a loading popup shows
 * meanwhile. The consent to a call is taken beside the questions and goes to the same hook through
 * setCall.
 */
import { useState } from 'react';
import { ProductForm } from '@/insurance/product-form/page/ProductForm';
import { ProductFormPage, reportTo } from '@/insurance/product-form/page/ProductFormPage';
import { useProductForm } from '@/insurance/product-form/page/useProductForm';
import { ROUTE_INSURANCE_CANCER_PLAN_LIST } from '@/insurance/root/insuranceRouteNames';
import { LANDING_PAGE_TYPE, PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import { TelemarketingConsentCheckbox } from '@/insurance/telemarketing/TelemarketingConsentCheckbox';
import { getText } from '@/localisation/i18nFacade';
import { LoadingPopup } from '@/shared/modals/LoadingPopup';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { useHasCallPage } from '../useHasCallPage';
import { CancerFormTracking } from './CancerFormTracking';

/**
 * One object for all renders, shared by the hook and the page, so both work on the same product.
 */
const product = { productType: PRODUCT_TYPE.HEALTH_CANCER };
const banner = LANDING_PAGE_TYPE.CANCER_PROTECTION_FORM_ID;

/** Asks who is to be insured against cancer, and whether an agent may call. */
function CancerForm({ navigation }: NavigationProps) {
  const [tracking] = useState(() => new CancerFormTracking());
  // The checkbox needs an exact false here. Any other value, undefined included, keeps it hidden,
  // and so does an offer without a consentForm.
  const hasCallPage = useHasCallPage();
  // No handler for a refusal is passed, so this screen adds nothing of its own to one.
  const { form, setCall, submit, isSubmitting } = useProductForm({
    product,
    // The answers are reported before the screen changes, and the spec is handed on for the list
    // to work with.
    onAccepted: ({ insuranceProductSpec }, answers) => {
      tracking.trackFormSubmit(answers);
      navigation.navigate(ROUTE_INSURANCE_CANCER_PLAN_LIST, {
        productType: insuranceProductSpec?.productType,
        insuranceProductSpec,
      });
    },
  });
  return (
    <ProductFormPage product={product} banner={banner} listeners={reportTo(tracking, navigation)}>
      {({ consentForm, ...offer }) => (
        <>
          <LoadingPopup visible={isSubmitting} />
          <ProductForm {...offer} ref={form} banner={banner} onSubmit={submit}>
            {hasCallPage === false && consentForm && (
              <TelemarketingConsentCheckbox
                consentForm={consentForm}
                checkboxLabel="ins_cancer_telemarketing_checkbox_label"
                onSetForm={setCall}
                onTrackCheckbox={tracking.trackTelemarketingConsentCheckBox}
              />
            )}
          </ProductForm>
        </>
      )}
    </ProductFormPage>
  );
}

/**
 * Unlike a static title, this one is looked up on each call of navigationOptions.
 */
export const InsuranceCancerForm = Object.assign(wrapScreen(CancerForm), {
  navigationOptions: () => ({ title: getText('ins_cancer_form_page_title') }),
});
