import { useState } from 'react';
import { ROUTE_INSURANCE_TERM_LIFE_PLAN_LIST } from '@/insurance/root/insuranceRouteNames';
import { LANDING_PAGE_TYPE, PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import { getText } from '@/localisation/i18nFacade';
import { LoadingPopup } from '@/shared/modals/LoadingPopup';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { ProductForm } from './ProductForm';
import { ProductFormPage } from './ProductFormPage';
import { TermLifeFormTracking } from './TermLifeFormTracking';
import { useProductForm } from './useProductForm';

const product = {
  productType: PRODUCT_TYPE.TERM_LIFE,
  banner: LANDING_PAGE_TYPE.TERM_LIFE_BANNER,
};

/** Asks whose life is to be insured, and what work that person does. */
function TermLifeForm({ navigation }: NavigationProps) {
  const [tracking] = useState(() => new TermLifeFormTracking());
  const { form, submit, isSubmitting } = useProductForm({
    ...product,
    onAccepted: ({ insuranceProductSpec }) => {
      tracking.trackFormSubmit(insuranceProductSpec?.insuranceSpecTermLife ?? {});
      navigation.navigate(ROUTE_INSURANCE_TERM_LIFE_PLAN_LIST, {
        productType: insuranceProductSpec?.productType,
        insuranceProductSpec,
      });
    },
  });
  return (
    <ProductFormPage {...product} tracking={tracking}>
      {(offer) => (
        <>
          <LoadingPopup visible={isSubmitting} />
          <ProductForm {...offer} ref={form} banner={product.banner} onSubmit={submit} />
        </>
      )}
    </ProductFormPage>
  );
}

export const InsuranceTermLifeForm = Object.assign(wrapScreen(TermLifeForm), {
  navigationOptions: () => ({ title: getText('ins_fwd_life_page_title') }),
});
