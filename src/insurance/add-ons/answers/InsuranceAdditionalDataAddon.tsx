import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BookingTravelerSelector } from '@/booking-form/StandardizedBookingForm';
import { AddOnPage, type AddOnPageParams } from '@/insurance/add-ons/AddOnPage';
import { addOnScreen } from '@/insurance/add-ons/addOnScreen';
import type { ReusableComponent } from '@/insurance/product-form/ReusableComponent';
import {
  ReusableComponentForm,
  type ReusableComponentFormHandle,
} from '@/insurance/product-form/ReusableComponentForm';
import { insuranceRequest, useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { paramsOf } from '@/insurance/shared/paramsOf';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { demandEntries } from '@/shared/queries/noContent';
import { QueryPage } from '@/shared/queries/QueryPage';
import { usePageLoad } from '@/shared/queries/usePageLoad';
import type { TravelerFormData } from '@/shared/store/bookingEntries';
import type { AdditionalData, AdditionalDataDisplay } from './additionalData';

export interface AdditionalDataForm {
  components?: ReusableComponent[] | null;
}

const fetchAdditionalData = insuranceRequest<AdditionalDataDisplay, AdditionalDataForm>(
  'FETCH_INSURANCE_ADDITIONAL_DATA',
  '/v2/speedy/additionaldata',
);

export interface AdditionalDataParams
  extends AddOnPageParams<AdditionalData>,
    AdditionalDataDisplay {
  /** What was answered before. */
  addOnData?: AdditionalData;
  bookingContact?: TravelerFormData;
}

/** Asks what the insurers of the booked products want to know besides. */
function AdditionalDataPage({ navigation }: NavigationProps) {
  const { productNames, addOnData, bookingContact } = paramsOf<AdditionalDataParams>(navigation);
  const fetchQuestions = useInsuranceRequest(fetchAdditionalData);
  const questions = usePageLoad(async () =>
    demandEntries((await fetchQuestions({ productNames }))?.components),
  );
  const form = useRef<ReusableComponentFormHandle>(null);

  return (
    <QueryPage queries={[questions]}>
      {(components) => (
        <AddOnPage
          navigation={navigation}
          saveKey="additional_data_booking_form_insurance_save"
          readPayload={() =>
            form.current?.validate() ? { answers: form.current.getValue() } : undefined
          }
        >
          {bookingContact && <InsuredDetail contact={bookingContact} />}
          <ReusableComponentForm ref={form} data={components} preFill={addOnData?.answers} />
        </AddOnPage>
      )}
    </QueryPage>
  );
}

function InsuredDetail({ contact }: { contact: TravelerFormData }) {
  const { getFullName, getEmailAddress, getFullPhoneNumber } = BookingTravelerSelector;
  return (
    <View style={styles.detail}>
      <ZNKText variant="title-2" smartKey="ins_add_on_insured_detail_filled_title" />
      <ZNKText variant="ui-baseline">{getFullName(contact)}</ZNKText>
      <ZNKText variant="ui-small" ink="secondary">
        {`${getEmailAddress(contact) ?? ''}  ·  ${getFullPhoneNumber(contact) ?? ''}`}
      </ZNKText>
    </View>
  );
}

export const InsuranceAdditionalDataAddon = addOnScreen(AdditionalDataPage, () =>
  getText('additional_data_booking_form_insurance'),
);

const styles = StyleSheet.create({
  detail: { gap: appResources.spacing.xxs, marginBottom: appResources.spacing.s },
});
