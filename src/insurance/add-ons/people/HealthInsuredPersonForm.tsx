import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BookingTravelerSelector } from '@/booking-form/StandardizedBookingForm';
import { Field } from '@/form-kit/Field';
import { Form } from '@/form-kit/Form';
import { CheckboxField } from '@/form-kit/inputs/CheckboxField';
import { DatePickerTrayField } from '@/form-kit/inputs/DatePickerTrayField';
import { IconInputField } from '@/form-kit/inputs/IconInputField';
import type { FormObject } from '@/form-kit/types';
import { validators } from '@/form-kit/validators';
import { AddOnPage, tellAboveButton } from '@/insurance/add-ons/AddOnPage';
import { DetailedRadioGroup } from '@/insurance/product-form/fields/choice/DetailedRadioGroup';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import { paramsOf } from '@/insurance/shared/paramsOf';
import { readValidForm } from '@/insurance/shared/useSearchSubmit';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { dateToYearMonthDay, yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import type { HealthContact, HealthContactParams, Option } from './healthContact';
import { RequiredOptionField } from './RequiredOptionField';
import { RequiredTextField } from './RequiredTextField';
import { WhenTicked } from './WhenTicked';

const { HEALTH_VENARO_TEKAL, HEALTH_CANCER, TERM_LIFE } = PRODUCT_TYPE;

/** Their day of birth was asked for with the search. */
const productsWithBirthDate: readonly unknown[] = [HEALTH_VENARO_TEKAL, HEALTH_CANCER, TERM_LIFE];

interface PersonForm
  extends Pick<HealthContact, 'isEmployed' | 'gender' | 'idNumber' | 'residenceStreetAddress'> {
  relationship?: string;
  placeOfBirth: Option;
  dateOfBirth?: Date;
  province: Option;
  streetAddress: string;
  isResidenceAddress?: boolean;
  residenceProvince?: Option;
}

/** Only who works or has a business of their own can be insured. */
function validateWorkingNow(isEmployed?: boolean): string | undefined {
  if (isEmployed !== false) return undefined;
  const refusal = getText('ins_cancer_booking_employe_required');
  tellAboveButton(refusal);
  return refusal;
}

/** Asks who a person is and where they live. */
export function HealthInsuredPersonForm({ navigation }: NavigationProps) {
  const params = paramsOf<HealthContactParams>(navigation);
  const { productType, addOnDisplay: display, addOnData: saved, bookingContact, tracking } = params;
  const form = useRef<FormObject>(null);

  const { relationship, gender, birthDate } = saved ?? {
    relationship: display.relationship,
    gender: display.genders?.find(({ selected }) => selected)?.value as string | undefined,
    birthDate: display.defaultDateOfBirth,
  };
  const isTekal = productType === HEALTH_VENARO_TEKAL;
  const isBirthDateKnown = productsWithBirthDate.includes(productType);
  const relationshipLabel = getText(
    isTekal
      ? 'ins_health_venaro_tekal_booking_relationship_title'
      : 'ins_cancer_booking_relationship_title',
  );
  const asOnIdCard = getText(
    isTekal
      ? 'ins_health_venaro_tekal_booking_as_on_id_card_description'
      : 'ins_cancer_booking_as_on_id_card_description',
  );

  const readPayload = (): HealthContact | undefined => {
    const values = readValidForm<PersonForm>(form.current);
    return (
      values && {
        fullName: bookingContact
          ? BookingTravelerSelector.getFullName(bookingContact)
          : saved?.fullName,
        relationship: values.relationship,
        birthPlace: values.placeOfBirth.value,
        emailAddress: bookingContact
          ? BookingTravelerSelector.getEmailAddress(bookingContact)
          : saved?.emailAddress,
        isEmployed: values.isEmployed,
        idNumber: values.idNumber,
        idProvince: values.province.value,
        idStreetAddress: values.streetAddress,
        isResidenceAddress: Boolean(values.isResidenceAddress),
        residenceProvince: values.residenceProvince?.value,
        residenceStreetAddress: values.residenceStreetAddress,
        birthDate: isBirthDateKnown ? birthDate : dateToYearMonthDay(values.dateOfBirth),
        gender: productType === HEALTH_CANCER ? gender : values.gender,
      }
    );
  };

  return (
    <AddOnPage
      navigation={navigation}
      readPayload={readPayload}
      onSaved={() => tracking?.trackSubmitButton()}
    >
      <Form
        fieldRef={(given) => {
          form.current = given;
        }}
      >
        {relationship ? (
          <Field
            name="relationship"
            component={IconInputField}
            label={relationshipLabel}
            defaultValue={relationship}
            inputProps={{
              smartKey: 'ins_health_venaro_tekal_booking_relationship_title',
              accessibilityLabel: relationshipLabel,
              disabled: true,
            }}
          />
        ) : null}
        {display.useWorkingNow && (
          <Field
            name="isEmployed"
            component={DetailedRadioGroup<boolean>}
            label={getText('ins_cancer_booking_working_now_title')}
            smartKey="ins_cancer_booking_working_now"
            numColumns={2}
            options={[
              { value: true, label: getText('ins_cancer_booking_employe_yes_label') },
              { value: false, label: getText('ins_cancer_booking_employe_no_label') },
            ]}
            defaultValue={true}
            rules={validateWorkingNow}
          />
        )}
        {productType !== HEALTH_CANCER && (
          <Field
            name="gender"
            component={DetailedRadioGroup<string | number>}
            label={getText('ins_health_venaro_tekal_booking_gender_title')}
            smartKey="ins_health_venaro_tekal_booking_gender"
            numColumns={2}
            options={display.genders ?? []}
            disabled={display.genderIsEditable === false}
            defaultValue={gender}
            rules={validators.required}
          />
        )}
        <View style={styles.row}>
          <View style={styles.half}>
            <RequiredOptionField
              name="placeOfBirth"
              label="ins_health_venaro_tekal_booking_place_of_birth_title"
              smartKey="ins_health_venaro_tekal_booking_place_of_birth_button"
              options={display.placeOfBirths}
              defaultValue={saved?.birthPlace}
            />
          </View>
          {!isBirthDateKnown && (
            <Field
              name="dateOfBirth"
              component={DatePickerTrayField}
              Icon={null}
              label={getText('ins_health_venaro_tekal_booking_date_of_birth_title')}
              defaultValue={yearMonthDayToDate(birthDate)}
              rules={validators.required}
              dateProps={{
                smartKey: 'ins_health_venaro_tekal_booking_date_of_birth_title',
                formatString: 'dd MMM yyyy',
                minDate: yearMonthDayToDate(display.minimumDateOfBirth),
                maxDate: yearMonthDayToDate(display.maximumDateOfBirth) ?? new Date(),
                disabled: display.dateOfBirthIsEditable === false,
              }}
              style={styles.half}
            />
          )}
        </View>
        <ZNKText variant="ui-small" ink="secondary">
          {asOnIdCard}
        </ZNKText>
        <RequiredTextField
          name="idNumber"
          label={
            isTekal
              ? 'ins_health_venaro_tekal_booking_id_number_title'
              : 'ins_cancer_booking_id_number_title'
          }
          smartKey="ins_health_venaro_tekal_booking_id_number_title"
          defaultValue={saved?.idNumber}
          autoCapitalize="none"
        />
        <RequiredOptionField
          name="province"
          label="ins_health_venaro_tekal_booking_province_title"
          smartKey="ins_health_venaro_tekal_booking_province_button"
          options={display.provinces}
          defaultValue={saved?.idProvince}
        />
        <RequiredTextField
          name="streetAddress"
          label="ins_health_venaro_tekal_booking_street_address_title"
          defaultValue={saved?.idStreetAddress}
          helper={asOnIdCard}
          isLong
        />
        <Field
          name="isResidenceAddress"
          component={CheckboxField}
          label={getText('ins_health_cancer_insurance_booking_different_residential_address_title')}
          smartKey="ins_health_cancer_insurance_booking_different_residential_address_title"
          defaultValue={saved?.isResidenceAddress}
        />
        <WhenTicked name="isResidenceAddress">
          <ZNKText variant="title-3" style={styles.title}>
            {getText('ins_health_venaro_tekal_booking_residential_address_title')}
          </ZNKText>
          <RequiredOptionField
            name="residenceProvince"
            label="ins_health_venaro_tekal_booking_province_title"
            smartKey="ins_health_venaro_tekal_booking_residence_province_button"
            options={display.provinces}
            defaultValue={saved?.residenceProvince}
          />
          <RequiredTextField
            name="residenceStreetAddress"
            label="ins_health_venaro_tekal_booking_street_address_title"
            smartKey="ins_health_venaro_tekal_booking_residence_street_address_title"
            defaultValue={saved?.residenceStreetAddress}
            isLong
          />
        </WhenTicked>
      </Form>
    </AddOnPage>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.m },
  half: { flex: 1 },
  title: { marginTop: spacing.m },
});
