/*
 * Shows the fields and photo slots that suit the chosen ID type, and nothing until one is chosen.
 * The type is read from the surrounding form's state, so choosing another redraws the number
 * rules, the date and the photos together. The photos themselves are held by the parent, which
 * passes in how to read and upload them and says for which type one was missed.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { DatePickerTrayField } from '@/form-kit/inputs/DatePickerTrayField';
import { useFormState } from '@/form-kit/useFormState';
import { validators } from '@/form-kit/validators';
import type {
  HealthContact,
  HealthContactDisplay,
  Option,
} from '@/insurance/add-ons/people/healthContact';
import { RequiredOptionField } from '@/insurance/add-ons/people/RequiredOptionField';
import { RequiredTextField } from '@/insurance/add-ons/people/RequiredTextField';
import type { usePhotos } from '@/insurance/add-ons/photos/usePhotos';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { dateUtils } from '@/shared/dates/dateUtils';
import { yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';
import { IdPhotoUploadItem } from './IdPhotoUploadItem';
import { findPhotoGroup, getIdType, listNumberRules } from './idTypes';

interface IdDocumentFieldsProps {
  /**
   * Its date limits are optional. Without them an issue date can be no later than today, and an
   * expiry date no earlier than one day from now.
   */
  display: HealthContactDisplay;
  saved?: HealthContact;
  /** By ID type. */
  photos: Pick<ReturnType<typeof usePhotos>, 'of' | 'uploadTo'>;
  /** Where they are taken. */
  photosPlace: Ref<View>;
  /** The ID type for which a photo has been missed. */
  typeWithoutPhoto?: string;
}

/** What is asked of the kind of document that the form's `idType` names. */
export function IdDocumentFields({
  display,
  saved,
  photos,
  photosPlace,
  typeWithoutPhoto,
}: IdDocumentFieldsProps) {
  // The field holds an option, of which only the value is needed here. It is undefined until
  // something is chosen.
  const chosen = useFormState(({ values }) => (values.idType as Option | undefined)?.value);
  // Has to come after the hook above, which must run on every render.
  if (!chosen) return null;
  // For CMND the number has exactly 9 digits and the issue date is asked for; for CCCD it has 12
  // digits and the expiry date is asked for. PASSPORT allows letters and any length. A type that
  // isn't known gets digits of any length and an expiry date.
  const idType = getIdType(chosen);
  const groups = display.insuranceHealthPhotoAddonDisplay?.insurancePhotoGroup;
  // Undefined when no group fits, and then the whole photo section is left out. For PASSPORT it is
  // the first group that is neither CMND nor CCCD, so a further group in the list could be taken
  // for the passport's.
  const photoGroup = findPhotoGroup(groups, chosen);
  return (
    <>
      <RequiredTextField
        name="idNumber"
        label="ins_cancer_care_additional_insured_id_number_title"
        smartKey="ins_health_venaro_tekal_booking_id_number_title"
        defaultValue={saved?.idNumber}
        rules={listNumberRules(idType)}
        maxLength={idType.length}
        autoCapitalize="none"
      />
      <RequiredOptionField
        name="idIssuedPlace"
        label="ins_cancer_vn_issued_place_label"
        smartKey="ins_cancer_vn_issued_place_label"
        actionText={getText('ins_cancer_close_label')}
        options={display.idIssuedPlace}
        defaultValue={saved?.idIssuedPlace}
      />
      {idType.isEndless ? (
        <Field
          {...dateField}
          key="issued"
          name="idIssuedDate"
          label={getText('ins_cancer_vn_issued_date_label')}
          defaultValue={yearMonthDayToDate(saved?.idIssuedDate)}
          dateProps={{
            smartKey: 'ins_cancer_vn_issued_date_label',
            formatString: 'dd MMMM yyyy',
            minDate: yearMonthDayToDate(display.minimumIDIssuedDate),
            maxDate: yearMonthDayToDate(display.maximumIDIssuedDate) ?? new Date(),
          }}
        />
      ) : (
        <Field
          {...dateField}
          key="expired"
          name="idExpiredDate"
          label={getText('ins_cancer_vn_expired_date_label')}
          defaultValue={yearMonthDayToDate(saved?.idExpiredDate)}
          dateProps={{
            smartKey: 'ins_cancer_vn_expired_date_label',
            formatString: 'dd MMMM yyyy',
            minDate:
              yearMonthDayToDate(display.minimumIDExpiredDate) ?? dateUtils.getDaysFromNow(1),
            maxDate: yearMonthDayToDate(display.maximumIDExpiredDate),
          }}
        />
      )}
      {photoGroup && (
        <View ref={photosPlace} style={styles.photos}>
          <ZNKText variant="title-3">{photoGroup.label}</ZNKText>
          <ZNKText
            variant="ui-small"
            ink="secondary"
            smartKey="ins_photo_upload_placeholder_header"
          />
          {photoGroup.photoAddonDisplayDescription?.map(({ photoType = '', title }) => (
            <View key={`${chosen} ${photoType}`} style={styles.photo}>
              {title ? <ZNKText variant="ui-small">{title}</ZNKText> : null}
              <IdPhotoUploadItem
                title={title}
                photo={photos.of(chosen)[photoType]}
                upload={photos.uploadTo(chosen, photoType)}
              />
            </View>
          ))}
        </View>
      )}
      {typeWithoutPhoto === chosen && (
        <ZNKText
          variant="ui-tiny"
          ink="alert"
          accessibilityLiveRegion="polite"
          smartKey="ins_fwd_standalone_photo_required"
        />
      )}
    </>
  );
}

/**
 * What the issue and expiry dates share. They stand in the same place in the tree, so each has its
 * own key: without it React would keep one `Field` and merely change its name when the ID type
 * changes. The slots of the photos carry the ID type in their keys for the same reason.
 */
const dateField = {
  component: DatePickerTrayField,
  Icon: null,
  rules: validators.required,
} as const;

/**
 * Needed by `styles` when the module loads, so it has to come first.
 */
const { spacing } = appResources;

const styles = StyleSheet.create({
  photos: { gap: spacing.m, marginTop: spacing.xs },
  photo: { gap: spacing.xs },
});
