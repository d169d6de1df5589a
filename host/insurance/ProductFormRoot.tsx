import { useRef, useState } from 'react';
import { AppRegistry, ScrollView, StyleSheet, View } from 'react-native';
import { landingScreens } from '@/insurance/landing/screens';
import { fetchFormData, submitFormData } from '@/insurance/product-form/productFormActions';
import type { ReusableComponentAnswer } from '@/insurance/product-form/ReusableComponentAnswer';
import {
  ReusableComponentForm,
  type ReusableComponentFormHandle,
} from '@/insurance/product-form/ReusableComponentForm';
import { ROUTE_INSURANCE_CANCER_PLAN_LIST } from '@/insurance/root/insuranceRouteNames';
import { insuranceMiddlewares } from '@/insurance/root/services';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import { telemarketingScreens } from '@/insurance/telemarketing/screens';
import { ZNKButton, ZNKInfoBox, ZNKSnackbarContainer } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { FeatureRoot } from '@/roots/FeatureRoot';
import type { RootInitialProps } from '@/shared/navigation/types';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { createAppStore } from '@/shared/store/createAppStore';

/** A form with every kind of question, in place of a product's own. Once sent, it is filled with its answers. */
function EveryQuestion() {
  const product = {
    productType: 'HEALTH_CANCER',
    productSubType: '',
    currency: UserProviderModule.getCurrency(),
  } as const;
  const form = useRef<ReusableComponentFormHandle>(null);
  const [answers, setAnswers] = useState<ReusableComponentAnswer[]>();
  const query = useQuery(['fetchFormData', product], useInsuranceRequest(fetchFormData));
  const send = useInsuranceRequest(submitFormData);

  const submit = async () => {
    if (!form.current?.validate()) return;
    const given = form.current.getValue();
    const result = await send({ ...product, answers: given, insurancePlanPaymentOptionId: null });
    if (result.status === 'VALID') setAnswers(given);
    else ZNKSnackbarContainer.show({ variant: 'ALERT', message: result.errorMessage });
  };

  return (
    <QueryPage queries={[query]}>
      {({ informationText, components }) => (
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.page}>
          <ZNKInfoBox variant="INFO" message={informationText} />
          <ReusableComponentForm
            // A new form shows what comes back of the answers.
            key={answers ? 'answered' : 'open'}
            ref={form}
            data={components}
            preFill={answers}
            style={styles.form}
          />
          <View style={styles.footer}>
            <ZNKButton
              variant={ZNKButton.VARIANT.MAIN_CTA}
              text={getText('ins_form_submit_text')}
              onPress={submit}
            />
          </View>
        </ScrollView>
      )}
    </QueryPage>
  );
}

const screens = {
  ...landingScreens,
  ...telemarketingScreens,
  [ROUTE_INSURANCE_CANCER_PLAN_LIST]: wrapScreen(EveryQuestion),
};

const createStore = () => createAppStore({ middlewares: insuranceMiddlewares });

const ProductFormRoot = (initialProps: RootInitialProps) => (
  <FeatureRoot
    initialProps={initialProps}
    screens={screens}
    getFirstRoute={() => ({ routeName: ROUTE_INSURANCE_CANCER_PLAN_LIST })}
    createStore={createStore}
  />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  form: { padding: 16 },
  footer: { padding: 16 },
});

AppRegistry.registerComponent('productForm', () => ProductFormRoot);
