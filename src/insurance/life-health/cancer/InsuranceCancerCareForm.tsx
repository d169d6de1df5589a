/*
 * Runs the cancer care form from its questions to the list of plans. ProductFormPage supplies the
 * offer, ProductForm collects the answers, and useProductForm submits them and calls back with
 * acceptance or refusal. Between them stand two dialogs, each with its own flag: a message to
 * confirm before submitting, and a request to log in after a refusal. A loading popup covers the
 * time of the submission.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProductForm } from '@/insurance/product-form/page/ProductForm';
import { ProductFormPage, reportTo } from '@/insurance/product-form/page/ProductFormPage';
import { useProductForm } from '@/insurance/product-form/page/useProductForm';
import { ROUTE_INSURANCE_CANCER_CARE_PLAN_LIST } from '@/insurance/root/insuranceRouteNames';
import { InsuranceEmptyState } from '@/insurance/shared/InsuranceEmptyState';
import { LANDING_PAGE_TYPE, PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import { NoPolicyPicture } from '@/insurance/shared/pictures/NoPolicyPicture';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { HandledModal, ModalHandler } from '@/platform/HandledModal';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { nativeNavigation } from '@/platform/nativeNavigation';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { ConfirmationModal } from '@/shared/modals/ConfirmationModal';
import { LoadingPopup } from '@/shared/modals/LoadingPopup';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { withLoginState } from '@/shared/screens/withLoginState';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { CancerFormTracking } from './CancerFormTracking';

/**
 * Kept outside the component, so each render passes the same object.
 */
const product = { productType: PRODUCT_TYPE.CANCER_VN };
const banner = LANDING_PAGE_TYPE.CANCER_PROTECTION_FORM;

/** The backend asks its questions in Vietnamese alone, so only who reads that gets them. */
function CancerCareForm({ navigation }: NavigationProps) {
  // Made in an initialiser, so one tracker serves the screen for as long as it is mounted.
  const [tracking] = useState(() => new CancerFormTracking());
  // All three modals below are given this one handler, so keep it the same across renders.
  const [modals] = useState(() => new ModalHandler());
  // Set by the form's submit button when the offer has a modalMessage; without one the form
  // submits directly.
  const [isMessageShown, setIsMessageShown] = useState(false);
  // Follows the last refusal: true when the backend's answer doesn't say that the user can submit.
  const [isLoginRequired, setIsLoginRequired] = useState(false);
  const { form, submit, isSubmitting } = useProductForm({
    product,
    // Reports first, then moves on. The spec may be missing; the list then gets undefined for both
    // parameters.
    onAccepted: ({ insuranceProductSpec }, answers) => {
      tracking.trackFormSubmit(answers);
      navigation.navigate(ROUTE_INSURANCE_CANCER_CARE_PLAN_LIST, {
        productType: insuranceProductSpec?.productType,
        insuranceProductSpec,
      });
    },
    // A refusal without userCanSubmit counts as false, so it opens the login dialog and returns
    // true. With userCanSubmit true the dialog stays shut and false goes back to the hook.
    onRefused({ userCanSubmit = false }) {
      setIsLoginRequired(!userCanSubmit);
      return !userCanSubmit;
    },
    failure: 'cx_pif_general_error_unknown',
  });
  // Closing alone submits nothing: the back button ends here, and the answers stay unsent.
  const closeMessage = () => setIsMessageShown(false);
  const closeLogin = () => setIsLoginRequired(false);

  return (
    <ProductFormPage product={product} banner={banner} listeners={reportTo(tracking, navigation)}>
      {({ modalMessage, ...offer }) =>
        UserProviderModule.getLanguage() === 'vi' ? (
          <>
            <HandledModal
              Modal={LoadingPopup}
              visibilityPropName="visible"
              handler={modals}
              isVisible={isSubmitting}
            />
            <HandledModal
              Modal={ConfirmationModal}
              handler={modals}
              isVisible={isMessageShown}
              title={modalMessage?.modalTitle}
              content={
                <View style={styles.message}>
                  {modalMessage?.message?.map((line) => (
                    <ZNKText key={line} variant="ui-tiny">
                      {line}
                    </ZNKText>
                  ))}
                </View>
              }
              primaryButtonText={modalMessage?.modalButtonText || getText('ins_general_button_ok')}
              onPrimaryButtonPress={() => {
                // The message is closed before submitting, since submitting brings up the loading
                // popup.
                closeMessage();
                submit();
              }}
              onBackButtonPress={closeMessage}
            />
            <HandledModal
              Modal={ConfirmationModal}
              handler={modals}
              isVisible={isLoginRequired}
              title={getText('ins_cancer_care_modal_login_require_title')}
              content={
                <ZNKText variant="ui-small" ink="secondary">
                  {getText('ins_cancer_care_modal_login_require_message')}
                </ZNKText>
              }
              primaryButtonText={getText('ins_general_button_ok')}
              onPrimaryButtonPress={() =>
                interactionHelpers.runAfterModalClose(closeLogin, () =>
                  nativeNavigation.navigateToLogin(),
                )
              }
              onBackButtonPress={closeLogin}
            />
            <ProductForm
              components={offer.components}
              ref={form}
              banner={banner}
              onSubmit={modalMessage ? () => setIsMessageShown(true) : submit}
            />
          </>
        ) : (
          <InsuranceEmptyState
            Picture={NoPolicyPicture}
            title={getText('ins_cancer_care_error_language_setting_message')}
            buttonLabel={getText('ins_cancer_care_error_language_setting_button')}
            buttonAction={() => deepLinkOpener.openURL('quorvanta://settings')}
          />
        )
      }
    </ProductFormPage>
  );
}

/**
 * The wrapped component carries the navigation options. The title is a function's result, so its
 * text is looked up when the options are asked for and not when the module loads.
 */
export const InsuranceCancerCareForm = Object.assign(wrapScreen(withLoginState()(CancerCareForm)), {
  navigationOptions: () => ({ title: getText('ins_cancer_form_page_title') }),
});

/**
 * Sets the lines of the confirmation message apart.
 */
const styles = StyleSheet.create({ message: { gap: appResources.spacing.xs } });
