import { useState } from 'react';
import { ProductForm } from '@/insurance/product-form/page/ProductForm';
import { ProductFormPage, reportTo } from '@/insurance/product-form/page/ProductFormPage';
import { useProductForm } from '@/insurance/product-form/page/useProductForm';
import {
  ROUTE_INSURANCE_HEALTH_VENARO_TEKAL_PLAN_LIST,
  ROUTE_INSURANCE_PLAN_DETAIL,
} from '@/insurance/root/insuranceRouteNames';
import {
  type InsuranceProductType,
  LANDING_PAGE_TYPE,
} from '@/insurance/shared/insuranceConstants';
import { FC_MV_NEW_TELEMARKETING_PAGE } from '@/insurance/shared/insuranceFeatureKeys';
import { TelemarketingConsentCheckbox } from '@/insurance/telemarketing/TelemarketingConsentCheckbox';
import { getText } from '@/localisation/i18nFacade';
import { useFeatureFlag } from '@/shared/featureControl/useFeatureFlag';
import { LoadingPopup } from '@/shared/modals/LoadingPopup';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { HealthVenaroTekalSearchTracking } from './HealthVenaroTekalSearchTracking';

const banner = LANDING_PAGE_TYPE.HEALTH_VENARO_TEKAL_BANNER;

/** Asks whose health is to be insured, and whether an agent may call. */
function HealthVenaroTekalForm({ navigation }: NavigationProps) {
  const productType = navigation.getParam<InsuranceProductType>('productType');
  const [tracking] = useState(() => new HealthVenaroTekalSearchTracking());
  /** Here the page for calls counts even while its feature is switched off. */
  const callPage = useFeatureFlag(FC_MV_NEW_TELEMARKETING_PAGE);
  const isCallOffered = callPage && callPage.properties?.['show-page'] !== 'true';
  const { form, setCall, submit, isSubmitting } = useProductForm({
    product: { productType },
    onAccepted: ({ insuranceProductSpec, skipPlanList }) => {
      tracking.trackFormSubmit(insuranceProductSpec?.insuranceSpecHealthSurgical ?? {});
      navigation.navigate(
        skipPlanList ? ROUTE_INSURANCE_PLAN_DETAIL : ROUTE_INSURANCE_HEALTH_VENARO_TEKAL_PLAN_LIST,
        { productType, insuranceProductSpec },
      );
    },
  });
  return (
    <ProductFormPage
      product={{ productType }}
      banner={banner}
      listeners={reportTo(tracking, navigation)}
    >
      {({ consentForm, ...offer }) => (
        <>
          <LoadingPopup visible={isSubmitting} />
          <ProductForm
            {...offer}
            ref={form}
            banner={banner}
            onSubmit={submit}
            submitKey="ins_continue"
          >
            {isCallOffered && consentForm && (
              <TelemarketingConsentCheckbox
                consentForm={consentForm}
                checkboxLabel="ins_health_telemarketing_checkbox_label"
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

export const InsuranceHealthVenaroTekalFormPage = Object.assign(wrapScreen(HealthVenaroTekalForm), {
  navigationOptions: () => ({ title: getText('ins_health_venaro_tekal_form_page_title') }),
});
