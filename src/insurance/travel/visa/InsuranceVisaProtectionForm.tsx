import { useRef, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import {
  InsuranceProductBanner,
  useProductBanner,
} from '@/insurance/product-form/InsuranceProductBanner';
import { fetchFormData, submitFormData } from '@/insurance/product-form/productFormActions';
import {
  ReusableComponentForm,
  type ReusableComponentFormHandle,
} from '@/insurance/product-form/ReusableComponentForm';
import { ROUTE_INSURANCE_VISA_PROTECTION_PLAN_LIST } from '@/insurance/root/insuranceRouteNames';
import { InsuranceEmptyState } from '@/insurance/shared/InsuranceEmptyState';
import {
  FLIGHT_PRODUCT_SUB_TYPE,
  LANDING_PAGE_TYPE,
  PRODUCT_TYPE,
} from '@/insurance/shared/insuranceConstants';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { NoPolicyPicture } from '@/insurance/shared/pictures/NoPolicyPicture';
import { SearchFooter } from '@/insurance/shared/SearchFooter';
import { useQuery } from '@/insurance/shared/useQuery';
import { useSearchSubmit } from '@/insurance/shared/useSearchSubmit';
import { R } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';
import { isiOS } from '@/platform/operatingSystem';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { getRandomString } from '@/shared/forms/bookingFormUtils';
import { LoadingPopup } from '@/shared/modals/LoadingPopup';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import type { ServiceError } from '@/shared/services/ServiceError';
import { VisaProtectionFormTracking } from './VisaProtectionFormTracking';

/** Asks what the backend wants to know of a trip whose visa may be refused. */
function VisaProtectionForm({ navigation }: NavigationProps) {
  const [tracking] = useState(() => new VisaProtectionFormTracking());
  /** Joins the events of this search with those of its plans. */
  const [searchId] = useState(getRandomString);
  const form = useRef<ReusableComponentFormHandle>(null);
  const banner = useProductBanner(LANDING_PAGE_TYPE.VISA_PROTECTION);
  const send = useInsuranceRequest(submitFormData);

  const product = {
    productType: PRODUCT_TYPE.FLIGHT,
    productSubType: FLIGHT_PRODUCT_SUB_TYPE.FLIGHT_VISA,
    currency: UserProviderModule.getCurrency(),
  };
  const query = useQuery(['loadVisaProtectionForm', product], useInsuranceRequest(fetchFormData), {
    onSuccess: () => tracking.trackLoadSuccess(navigation, { searchId }),
    onError: (error) =>
      tracking.trackLoadError(navigation, {
        errorMessage: getErrorMessage(error) || getText('ins_general_error'),
      }),
  });

  const { submit, isSubmitting } = useSearchSubmit({
    readSearch: () => (form.current?.validate() ? form.current.getValue() : undefined),
    send: async (answers) => {
      try {
        return await send({ ...product, answers, insurancePlanPaymentOptionId: null });
      } catch {
        tracking.trackFormSubmit({ answer: answers, status: false, searchId });
        // A refusal without words: whatever went wrong, the customer reads the same.
        return {};
      }
    },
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
  });

  return (
    <QueryPage queries={[query, banner]}>
      {({ components }) =>
        components?.length === 0 ? (
          <InsuranceEmptyState
            Picture={NoPolicyPicture}
            title={getText('ins_general_not_available_data')}
          />
        ) : (
          <KeyboardAvoidingView
            behavior="padding"
            enabled={isiOS()}
            keyboardVerticalOffset={ZNKUtil.getAppBarHeight()}
            style={styles.page}
          >
            <LoadingPopup visible={isSubmitting} />
            <ScrollView keyboardShouldPersistTaps="handled">
              <InsuranceProductBanner type={LANDING_PAGE_TYPE.VISA_PROTECTION} />
              <ReusableComponentForm ref={form} data={components} style={styles.form} />
              <SearchFooter
                smartKey="ins_visa_protection_form_submit_button_text"
                onPress={submit}
                style={R.elevation.container}
              />
            </ScrollView>
          </KeyboardAvoidingView>
        )
      }
    </QueryPage>
  );
}

const getErrorMessage = ({ response }: ServiceError) =>
  (response?.data as { errorMessage?: string } | undefined)?.errorMessage;

export const InsuranceVisaProtectionForm = Object.assign(wrapScreen(VisaProtectionForm), {
  navigationOptions: () => ({ title: getText('ins_visa_protection_form_page_title') }),
});

const { color, spacing } = R;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  form: { padding: spacing.m },
});
