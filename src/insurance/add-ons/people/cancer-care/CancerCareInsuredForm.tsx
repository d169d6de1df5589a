/*
 * Collects an ID document with its photos, and one or two addresses, and turns them into a
 * `HealthContact`. The outer component holds the form back until the area lists that a saved
 * address needs have arrived; the inner one owns the form and the photos. On saving, the form is
 * checked, the photos are awaited, and the form is checked again before the record is put
 * together. Name and email address come from the booking contact instead of a field.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import { BookingTravelerSelector } from '@/booking-form/StandardizedBookingForm';
import { Field } from '@/form-kit/Field';
import { Form } from '@/form-kit/Form';
import { CheckboxField } from '@/form-kit/inputs/CheckboxField';
import type { FormObject } from '@/form-kit/types';
import { AddOnPage } from '@/insurance/add-ons/AddOnPage';
import type {
  HealthContact,
  HealthContactParams,
  Option,
} from '@/insurance/add-ons/people/healthContact';
import { RequiredOptionField } from '@/insurance/add-ons/people/RequiredOptionField';
import { WhenTicked } from '@/insurance/add-ons/people/WhenTicked';
import { usePhotos } from '@/insurance/add-ons/photos/usePhotos';
import { paramsOf } from '@/insurance/shared/paramsOf';
import { readValidForm } from '@/insurance/shared/useSearchSubmit';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { bringIntoSight } from '@/platform/bringIntoSight';
import { dateToYearMonthDay } from '@/shared/forms/bookingFormUtils';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { QueryPage } from '@/shared/queries/QueryPage';
import { CareAddressFields } from './CareAddressFields';
import { IdDocumentFields } from './IdDocumentFields';
import { useAreas } from './useAreas';

/** What the fields hold under the names of the record that they make. */
interface CareValues
  extends Omit<HealthContact, 'idType' | 'idIssuedPlace' | 'idIssuedDate' | 'idExpiredDate'> {
  /**
   * The select fields hold whole options, while the record keeps only their values. `readPayload`
   * unwraps this one and `idIssuedPlace`.
   */
  idType: Option;
  idIssuedPlace: Option;
  /**
   * At most one of the two dates is asked for, depending on the ID type, so the other has no field
   * and ends up as null in the record.
   */
  idIssuedDate?: Date;
  idExpiredDate?: Date;
}

/** Asks for the document and the address of somebody who is insured in Vietnam. */
export function CancerCareInsuredForm({ navigation }: NavigationProps) {
  const { addOnData: saved } = paramsOf<HealthContactParams>(navigation);
  // A saved address knows the values of its areas, but not their names.
  const provinces = useAreas('PROVINCE');
  // Hooks must run on every render in the same order, so all the lists are asked for here even
  // when nothing is saved. Which of them matter is decided below.
  const districts = useAreas('CITY', saved?.idProvince);
  const wards = useAreas('SUBDISTRICT', saved?.idDistrict);
  const permanentDistricts = useAreas('CITY', saved?.permanentProvince);
  const permanentWards = useAreas('SUBDISTRICT', saved?.permanentDistrict);
  // Just the lists that a saved value has to be found in. With nothing saved it is empty, `every`
  // is then true, and the form opens at once. A saved province without a district adds the list of
  // districts but not that of wards.
  const needed = [
    saved && provinces,
    saved?.idProvince && districts,
    saved?.idDistrict && wards,
    saved?.permanentProvince && permanentDistricts,
    saved?.permanentDistrict && permanentWards,
  ].filter((list) => typeof list === 'object');
  // Once the form is there, lists that are asked for anew mustn't take it away with what was typed.
  const areKnown = needed.every(({ data }) => data);
  // Goes from false to true once and never back.
  const [isFormOpen, setIsFormOpen] = useState(false);
  // Setting state while rendering makes React render again straight away. The check on
  // `isFormOpen` keeps that from going on forever.
  if (areKnown && !isFormOpen) setIsFormOpen(true);
  return (
    <QueryPage queries={isFormOpen ? [] : needed}>
      {() => <CareForm navigation={navigation} />}
    </QueryPage>
  );
}

/**
 * A component of its own so that its fields and hooks first run when the lists are there, as
 * default values are taken at the start.
 */
function CareForm({ navigation }: NavigationProps) {
  const params = paramsOf<HealthContactParams>(navigation);
  const { addOnDisplay: display, addOnData: saved, bookingContact, tracking } = params;
  const insured = params.insuranceBookingSpec?.insuranceSpecCancerVN;
  const form = useRef<FormObject>(null);
  // Photos are filed by ID type, and the saved ones go under the saved type. Choosing another type
  // therefore doesn't show a photo of the wrong document.
  const photos = usePhotos({ [saved?.idType ?? '']: saved?.insurancePhotosAddOn?.photos });
  const photosPlace = useRef<View>(null);
  /** The ID type that was to be handed in without a photo. */
  const [typeWithoutPhoto, setTypeWithoutPhoto] = useState<string>();

  // The insured's own date only decides whether there is a default; the value itself is the one
  // from `display`. It is used for a first entry, not for a saved one that lacks a birth date.
  const defaultBirthDate = insured?.dateOfBirth && display.defaultDateOfBirth;

  // Returns undefined when the form isn't valid or no photo is held.
  const readPayload = async (): Promise<HealthContact | undefined> => {
    const idType = form.current?.getValueField<Option | undefined>('idType')?.value ?? '';
    // A missing photo is marked and scrolled to, but doesn't end the attempt here, so the form is
    // checked as well.
    if (photos.isEmpty(idType)) {
      setTypeWithoutPhoto(idType);
      if (photosPlace.current) bringIntoSight([photosPlace.current]);
    }
    if (!readValidForm(form.current)) return undefined;
    // The ID type was read before this wait, and the user can go on editing during it. That is why
    // the values are read only afterwards.
    const held = await photos.collect(idType);
    if (!held?.length) return undefined;
    // Something may have been changed while the photos were on their way.
    const values = readValidForm<CareValues>(form.current);
    // The collected photos belong to the earlier type. Saving them under the new one would mix two
    // documents, so everything starts over with the type that is chosen now.
    if (values && values.idType.value !== idType) return readPayload();
    // The spread comes first because the lines after it replace some of its fields: `idType` goes
    // from an option to its value, and dates to `YearMonthDay` or null. A box that was never
    // touched becomes false.
    return (
      values && {
        ...values,
        fullName: BookingTravelerSelector.getFullName(bookingContact),
        relationship: null,
        birthDate: (saved ? saved.birthDate : defaultBirthDate) ?? null,
        gender: insured?.dateOfBirth && insured.gender,
        birthPlace: null,
        emailAddress: BookingTravelerSelector.getEmailAddress(bookingContact),
        isEmployed: false,
        idType,
        usePermanentAddress: Boolean(values.usePermanentAddress),
        insurancePhotosAddOn: { groupKey: idType, photos: held },
        idIssuedPlace: values.idIssuedPlace.value,
        idIssuedDate: dateToYearMonthDay(values.idIssuedDate) ?? null,
        idExpiredDate: dateToYearMonthDay(values.idExpiredDate) ?? null,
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
        <RequiredOptionField
          name="idType"
          label="ins_cancer_care_additional_insured_id_type_title"
          smartKey="ins_cancer_care_additional_insured_id_type_label_button"
          actionText={getText('ins_cancer_close_label')}
          options={display.idTypes}
          defaultValue={saved?.idType}
        />
        <IdDocumentFields
          display={display}
          saved={saved}
          photos={{
            of: photos.of,
            // Wraps the upload so that the message about a missing photo goes away as soon as a
            // new photo is begun, not when it has arrived.
            uploadTo: (idType, photoType) => (photo, onProgress) => {
              setTypeWithoutPhoto(undefined);
              return photos.uploadTo(idType, photoType)(photo, onProgress);
            },
          }}
          photosPlace={photosPlace}
          typeWithoutPhoto={typeWithoutPhoto}
        />
        <CareAddressFields kind="id" saved={saved} />
        <Field
          name="usePermanentAddress"
          component={CheckboxField}
          label={getText('ins_helth_use_permanent_address_title')}
          smartKey="ins_helth_use_permanent_address_title"
          defaultValue={saved?.usePermanentAddress}
        />
        <WhenTicked name="usePermanentAddress">
          <ZNKText variant="title-3" style={styles.title}>
            {getText('ins_helth_permanent_address_title')}
          </ZNKText>
          <CareAddressFields kind="permanent" saved={saved} />
        </WhenTicked>
      </Form>
    </AddOnPage>
  );
}

const styles = StyleSheet.create({ title: { marginTop: appResources.spacing.m } });
