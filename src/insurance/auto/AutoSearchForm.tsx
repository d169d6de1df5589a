import { use, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FormContext } from '@/form-kit/FormContext';
import { InsuranceProductBanner } from '@/insurance/product-form/InsuranceProductBanner';
import {
  ROUTE_INSURANCE_AUTO_PLAN_LIST,
  ROUTE_INSURANCE_PLAN_DETAIL,
} from '@/insurance/root/insuranceRouteNames';
import { useLocalData } from '@/insurance/shared/InsuranceLocalDataProvider';
import {
  type AutoSubType,
  type InsuranceProductType,
  LANDING_PAGE_TYPE,
} from '@/insurance/shared/insuranceConstants';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { SearchFooter } from '@/insurance/shared/SearchFooter';
import { submitForm } from '@/insurance/shared/submitForm';
import { readValidForm, useSearchSubmit } from '@/insurance/shared/useSearchSubmit';
import { inertWhile } from '@/kits/common/inert';
import { PageAboveKeyboard } from '@/kits/common/scroll/PageAboveKeyboard';
import { appResources } from '@/kits/znk/theme/appResources';
import { LoadingPopup } from '@/shared/modals/LoadingPopup';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { FullScreenError } from '@/shared/pageState/FullScreenError';
import { FullScreenLoading } from '@/shared/pageState/FullScreenLoading';
import type { AutoSearchTracking } from './AutoSearchTracking';
import type { AccessoriesOffer } from './accessories/AccessoriesPicker';
import { AccessoriesSection } from './accessories/AccessoriesSection';
import { AssistanceEntry } from './assistance/AssistanceEntry';
import type { AutoProductForm } from './autoFormActions';
import {
  type AutoSearch,
  type ChosenAccessories,
  getAutoSpec,
  getLastSearch,
  readLastSearch,
} from './autoSearch';
import { ConsentSection } from './ConsentSection';
import { EstimatedVehiclePrice } from './EstimatedVehiclePrice';
import { useChosenVehicle } from './fields/useChosenVehicle';
import { VehicleFields } from './fields/VehicleFields';
import { useVehicleEstimate } from './useVehicleEstimate';

export interface AutoFormParams {
  productType: InsuranceProductType;
  productSubType: AutoSubType;
  /** The plate region that is chosen in advance. */
  plateCode?: string;
}

interface AutoSearchFormProps extends NavigationProps, AutoFormParams {
  productForm: AutoProductForm;
  accessories: AccessoriesOffer | null;
  /** Whether the customer can ask for a call here. */
  isConsentOffered: boolean;
  tracking: AutoSearchTracking;
}

/** Fills the form around it: the vehicle, what can be added to its cover, its price, and the search. */
export function AutoSearchForm({
  navigation,
  productType,
  productSubType,
  plateCode,
  productForm,
  accessories,
  isConsentOffered,
  tracking,
}: AutoSearchFormProps) {
  const form = use(FormContext);
  const { getLocalData, setLocalData } = useLocalData();
  const [defaults] = useState(() => ({
    plate: productForm.plateRegionOptions?.find(({ value }) => String(value) === plateCode),
    ...readLastSearch(getLocalData(productSubType), productForm),
  }));
  const [isCallWanted, setIsCallWanted] = useState(Boolean(defaults.phoneNumber));
  const [chosenAccessories, setChosenAccessories] = useState<ChosenAccessories>({});

  const chosen = useChosenVehicle();
  const restoredModel = useRef(defaults.model?.value);
  const estimate = useVehicleEstimate({ type: productSubType, ...chosen }, () => {
    // The vehicle of an earlier search may no longer be insured. Its error would be in the way of another one.
    if (chosen.model === undefined || chosen.model !== restoredModel.current) return;
    restoredModel.current = undefined;
    form?.setValue({ model: undefined });
  });
  const estimatedPrice = estimate.data?.vehiclePrice;

  const send = useInsuranceRequest(submitForm);
  const { submit, isSubmitting } = useSearchSubmit({
    // A key reaches the button below the loading view too, and the price would be missing.
    readSearch: () => (estimate.isLoading ? undefined : readValidForm<AutoSearch>(form)),
    send: (search) => {
      const spec = {
        productType,
        productSubType,
        insuranceSpecAuto: getAutoSpec(search, chosenAccessories, estimatedPrice),
      };
      setLocalData(productSubType, getLastSearch(spec, search, productForm));
      return send(spec);
    },
    onAccepted: ({ insuranceProductSpec, skipPlanList }, search) => {
      tracking.trackFormSubmit({ estimatedPrice, accessories, ...chosenAccessories, ...search });
      navigation.navigate(
        skipPlanList ? ROUTE_INSURANCE_PLAN_DETAIL : ROUTE_INSURANCE_AUTO_PLAN_LIST,
        { productType, productSubType, insuranceProductSpec },
      );
    },
  });

  return (
    <View style={styles.page}>
      <PageAboveKeyboard style={styles.page} {...inertWhile(estimate.isError)}>
        <ScrollView keyboardShouldPersistTaps="handled">
          <InsuranceProductBanner type={LANDING_PAGE_TYPE[`${productSubType}_BANNER`]} />
          <View style={styles.fields}>
            <VehicleFields
              productSubType={productSubType}
              productForm={productForm}
              defaults={defaults}
            />
            {isConsentOffered && (
              <ConsentSection
                isTicked={isCallWanted}
                onChange={(isTicked) => {
                  tracking.trackTelemarketingConsentCheckBox(isTicked);
                  setIsCallWanted(isTicked);
                }}
                terms={productForm.consentFormTnC}
                defaults={defaults}
              />
            )}
            <AccessoriesSection
              {...chosenAccessories}
              accessories={accessories}
              setAccessories={(accessoriesPrice, accessoriesItems) =>
                setChosenAccessories({ accessoriesPrice, accessoriesItems })
              }
              productSubType={productSubType}
              tracking={tracking}
            />
            <AssistanceEntry
              {...chosenAccessories}
              isShowAssistance={productForm.isTalkToAgentEnabled}
              tracking={tracking}
              appointmentTimeOptions={productForm.appointmentTimeOptions}
              assistDescription={productForm.assistDescription}
              assistInquiryDescription={productForm.assistInquiryDescription}
              selectedYear={chosen.year}
              selectedBrand={chosen.brand}
              selectedModel={chosen.model}
              selectedPlate={chosen.plateRegion}
              autoSubType={productSubType}
            />
            <EstimatedVehiclePrice
              productSubType={productSubType}
              estimatedPrice={estimatedPrice}
            />
          </View>
          <SearchFooter smartKey="ins_auto_form_submit_button_text" onPress={submit} />
        </ScrollView>
      </PageAboveKeyboard>
      <LoadingPopup visible={isSubmitting} />
      {estimate.isLoading && <FullScreenLoading style={StyleSheet.absoluteFill} />}
      {estimate.isError && !estimate.isLoading && (
        <FullScreenError
          error={estimate.error ?? undefined}
          retry={estimate.retry}
          style={styles.error}
        />
      )}
    </View>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  fields: { padding: spacing.m, gap: spacing.s },
  error: { width: '100%' },
});
