import { useState } from 'react';
import { ProductForm } from '@/insurance/product-form/page/ProductForm';
import { ProductFormPage, reportTo } from '@/insurance/product-form/page/ProductFormPage';
import { useProductForm } from '@/insurance/product-form/page/useProductForm';
import { ROUTE_INSURANCE_TERM_LIFE_PLAN_LIST } from '@/insurance/root/insuranceRouteNames';
import { LANDING_PAGE_TYPE, PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import { tellAtBottom } from '@/insurance/shared/tellReason';
import { getText } from '@/localisation/i18nFacade';
import { LoadingPopup } from '@/shared/modals/LoadingPopup';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { TermLifeFormTracking } from './TermLifeFormTracking';

const product = { productType: PRODUCT_TYPE.TERM_LIFE };
const banner = LANDING_PAGE_TYPE.TERM_LIFE_BANNER;

/** Asks whose life is to be insured, and what work that person does. */
function TermLifeForm({ navigation }: NavigationProps) {
  const [tracking] = useState(() => new TermLifeFormTracking());
  const { form, submit, isSubmitting } = useProductForm({
    product,
    onAccepted: ({ insuranceProductSpec }) => {
      tracking.trackFormSubmit(insuranceProductSpec?.insuranceSpecTermLife ?? {});
      navigation.navigate(ROUTE_INSURANCE_TERM_LIFE_PLAN_LIST, {
        productType: insuranceProductSpec?.productType,
        insuranceProductSpec,
      });
    },
    onRefused({ errorMessage }) {
      if (!errorMessage) tellAtBottom(getText('ins_form_connection_error_message'));
      return !errorMessage;
    },
  });
  return (
    <ProductFormPage product={product} banner={banner} listeners={reportTo(tracking)}>
      {(offer) => (
        <>
          <LoadingPopup visible={isSubmitting} />
          <ProductForm {...offer} ref={form} banner={banner} onSubmit={submit} />
        </>
      )}
    </ProductFormPage>
  );
}

export const InsuranceTermLifeForm = Object.assign(wrapScreen(TermLifeForm), {
  navigationOptions: () => ({ title: getText('ins_fwd_life_page_title') }),
});
