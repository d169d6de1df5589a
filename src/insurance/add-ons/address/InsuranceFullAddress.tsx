import { useRef } from 'react';
import { Field } from '@/form-kit/Field';
import { Form } from '@/form-kit/Form';
import { IconInputField } from '@/form-kit/inputs/IconInputField';
import type { FormObject } from '@/form-kit/types';
import { validators } from '@/form-kit/validators';
import { AddOnPage, type AddOnPageParams } from '@/insurance/add-ons/AddOnPage';
import { addOnScreen } from '@/insurance/add-ons/addOnScreen';
import { AddressFields } from '@/insurance/shared/AddressFields';
import { paramsOf } from '@/insurance/shared/paramsOf';
import { readValidForm } from '@/insurance/shared/useSearchSubmit';
import { getText } from '@/localisation/i18nFacade';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import {
  type AddressForm,
  type FullAddress,
  type FullAddressDisplay,
  getPresetPlaces,
  getSavedPlaces,
  listLockedFields,
  toFullAddress,
} from './fullAddress';

export interface FullAddressParams extends AddOnPageParams<FullAddress> {
  insuranceFullAddressDisplay?: FullAddressDisplay;
  /** What was entered before. */
  fullAddressAddOn?: FullAddress;
}

/** Asks for a postal address, from the street up to the province. */
function FullAddressPage({ navigation }: NavigationProps) {
  const { insuranceFullAddressDisplay: display = {}, fullAddressAddOn: saved } =
    paramsOf<FullAddressParams>(navigation);
  const form = useRef<FormObject>(null);

  return (
    <AddOnPage
      navigation={navigation}
      saveKey="ins_add_on_full_address_continue_button"
      readPayload={() => {
        const address = readValidForm<AddressForm>(form.current);
        return address && toFullAddress(address);
      }}
    >
      <Form
        fieldRef={(given) => {
          form.current = given;
        }}
      >
        <Field
          name="streetAddress"
          component={IconInputField}
          label={getText('ins_property_protection_form_street_address')}
          defaultValue={saved?.fullAddress}
          rules={validators.requiredWith('ins_property_protection_form_street_address_empty')}
          inputProps={{
            smartKey: 'ins_property_protection_form_street_address',
            helper: getText('ins_property_protection_form_street_address_helper'),
            multiline: true,
          }}
        />
        <AddressFields
          countryId={display.countryId}
          defaults={saved ? getSavedPlaces(saved) : getPresetPlaces(display)}
          locked={listLockedFields(display)}
        />
      </Form>
    </AddOnPage>
  );
}

export const InsuranceFullAddress = addOnScreen(FullAddressPage, () =>
  getText('ins_add_on_full_address_filled_title'),
);
