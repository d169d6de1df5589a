/*
 * Registers an application that shows an insurance form, sends it and shows it again with the
 * answers given. The form's data comes from a query, and two refs give the submit step access to
 * the main form and to the optional consent form. Telemarketing parts surround the page: a
 * confirmation on the way back, an entry button and a success tray. They get a product
 * specification of their own, apart from the product whose form is fetched.
 */
import { useRef, useState } from 'react';
import { AppRegistry, ScrollView, StyleSheet, View } from 'react-native';
import { landingScreens } from '@/insurance/landing/screens';
import {
  fetchFormData,
  type ProductFormData,
  submitFormData,
} from '@/insurance/product-form/productFormActions';
import type { ReusableComponentAnswer } from '@/insurance/product-form/ReusableComponentAnswer';
import {
  ReusableComponentForm,
  type ReusableComponentFormHandle,
} from '@/insurance/product-form/ReusableComponentForm';
import { ROUTE_INSURANCE_CANCER_PLAN_LIST } from '@/insurance/root/insuranceRouteNames';
import { insuranceMiddlewares } from '@/insurance/root/services';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { useQuery } from '@/insurance/shared/useQuery';
import { telemarketingScreens } from '@/insurance/telemarketing/screens';
import { TelemarketingBackConfirmation } from '@/insurance/telemarketing/TelemarketingBackConfirmation';
import { TelemarketingConsentCheckbox } from '@/insurance/telemarketing/TelemarketingConsentCheckbox';
import { TelemarketingEntryButton } from '@/insurance/telemarketing/TelemarketingEntryButton';
import { TelemarketingSuccessTray } from '@/insurance/telemarketing/TelemarketingSuccessTray';
import { telemarketingTrackLead } from '@/insurance/telemarketing/telemarketingActions';
import { ZNKButton, ZNKInfoBox, ZNKSnackbarContainer } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { FeatureRoot } from '@/roots/FeatureRoot';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import type { RootInitialProps } from '@/shared/navigation/types';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { createAppStore } from '@/shared/store/createAppStore';

/**
 * Stands in for a list of plans: a form with every kind of question, and all that offers a call. Once sent, the form is
 * filled with its answers.
 */
function EveryQuestion({ navigation }: NavigationProps) {
  // Any that has no questions of its own.
  const product = {
    productType: 'HOTEL',
    productSubType: '',
    currency: UserProviderModule.getCurrency(),
  } as const;
  // Set while the form is drawn and null before the data has come, so submit has to check it.
  const form = useRef<ReusableComponentFormHandle>(null);
  // Stays null unless the data has a consent form and the checkbox has handed over its handle.
  const consent = useRef<ReusableComponentFormHandle>(null);
  // Undefined until a submission is found valid, which also tells the two states of the form
  // apart.
  const [answers, setAnswers] = useState<ReusableComponentAnswer[]>();
  // The product is part of the key, so another currency asks for its own form data.
  const query = useQuery(['fetchFormData', product], useInsuranceRequest(fetchFormData));
  const send = useInsuranceRequest(submitFormData);
  const ask = useInsuranceRequest(telemarketingTrackLead);

  // Checks both forms, sends the consent answers if there are any, then sends the form itself,
  // each step waiting for the one before. If asking for the call throws, the form is not sent.
  const submit = async () => {
    // Runs before the check of the main form and is kept in a variable, so that both forms are
    // validated on each press. Joined into one condition, a mistake in the first would leave the
    // second unchecked. Without a consent form there is nothing to refuse, hence true.
    const isCallAgreed = consent.current?.validate() ?? true;
    if (!form.current?.validate() || !isCallAgreed) return;
    // Read before the first await: what is shown afterwards is then exactly what was sent, even if
    // somebody types in the meantime.
    const given = form.current.getValue();
    const lead = consent.current?.getValue();
    if (lead) await ask({ ...product, answers: lead });
    const result = await send({ ...product, answers: given, insurancePlanPaymentOptionId: null });
    // The first valid result changes the form's key from "open" to "answered", so React mounts a
    // new form that starts from these answers. Any other status leaves the form as it is, with its
    // input, and shows the message.
    if (result.status === 'VALID') setAnswers(given);
    else ZNKSnackbarContainer.show({ variant: 'ALERT', message: result.errorMessage });
  };

  // Handed to QueryPage as its child, to draw the data of the query. Taps are handled even while
  // the keyboard is open, so one press on the button is enough.
  const drawForm = ({ informationText, components, consentForm }: ProductFormData) => (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.page}>
      <ZNKInfoBox variant="INFO" message={informationText} />
      <ReusableComponentForm
        // A new form shows what comes back of the answers.
        key={answers ? 'answered' : 'open'}
        ref={form}
        data={components}
        preFill={answers}
        style={styles.part}
      />
      {consentForm && (
        <TelemarketingConsentCheckbox
          consentForm={consentForm}
          checkboxLabel="ins_cancer_telemarketing_checkbox_label"
          onSetForm={(given) => {
            // A ref and not state, since nothing drawn here depends on the handle and a new render
            // would be wasted.
            consent.current = given;
          }}
          style={styles.part}
        />
      )}
      <View style={styles.part}>
        <ZNKButton
          variant={ZNKButton.VARIANT.MAIN_CTA}
          text={getText('ins_form_submit_text')}
          onPress={submit}
        />
      </View>
    </ScrollView>
  );

  // The confirmation encloses the whole page and gets the navigation, so that it can step in on
  // the way back. The entry button and the tray are outside QueryPage and do not depend on its
  // data.
  return (
    <TelemarketingBackConfirmation
      navigation={navigation}
      pageIdentifier="CANCER_INSURANCE"
      overrideBackButton
      insuranceProductSpec={search}
    >
      <QueryPage queries={[query]}>{drawForm}</QueryPage>
      <TelemarketingEntryButton insuranceProductSpec={search} />
      <TelemarketingSuccessTray />
    </TelemarketingBackConfirmation>
  );
}

/**
 * Declared below the component that uses it, which works because the component reads it only when
 * it is drawn, after the module has loaded.
 */
const search: InsuranceProductSpec = { productType: 'HEALTH_CANCER' };

/**
 * The own screen comes after the two spreads, so it wins if one of them has the same route. Links
 * to the plan list from the other screens thus lead to the form. Object.assign adds trackedParams
 * to the wrapped component itself, here as an empty list.
 */
const screens = {
  ...landingScreens,
  ...telemarketingScreens,
  [ROUTE_INSURANCE_CANCER_PLAN_LIST]: Object.assign(wrapScreen(EveryQuestion), {
    trackedParams: [],
  }),
};

/**
 * A function and not a finished store, so no store is made when the module loads.
 */
const createStore = () => createAppStore({ middlewares: insuranceMiddlewares });

/**
 * The first route has to be a key of screens; both use the same constant.
 */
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
  part: { padding: 16 },
});

// The host has to start the application under exactly this name.
AppRegistry.registerComponent('productForm', () => ProductFormRoot);
