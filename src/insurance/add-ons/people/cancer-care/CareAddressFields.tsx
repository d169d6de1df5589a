/*
 * Draws the five fields of one address, two typed and three chosen from lists. The lists form a
 * chain: each level names the one above it as its parent, and empties those below it when another
 * area is chosen. The form can hold two such addresses at once because `kind` sets their names
 * apart.
 */
import type { HealthContact } from '@/insurance/add-ons/people/healthContact';
import { RequiredTextField } from '@/insurance/add-ons/people/RequiredTextField';
import { AreaField } from './AreaField';

interface CareAddressFieldsProps {
  /** What the names of the fields begin with. */
  kind: 'id' | 'permanent';
  /**
   * Undefined on a first entry. The empty default lets the lookups below give undefined instead of
   * failing.
   */
  saved?: HealthContact;
}

/** An address in Vietnam, from the house to the ward. The fields are named as in `HealthContact`. */
export function CareAddressFields({ kind, saved = {} }: CareAddressFieldsProps) {
  // For "id" this is `idProvince`. `as const` keeps the type that exact, so that it can index
  // `saved`.
  const province = `${kind}Province` as const;
  const district = `${kind}District` as const;
  const ward = `${kind}Ward` as const;
  return (
    <>
      <RequiredTextField
        name={`${kind}BuildingAddress`}
        label="ins_cancer_care_additional_insured_building_number_title"
        defaultValue={saved[`${kind}BuildingAddress`]}
        isLong
      />
      <RequiredTextField
        name={`${kind}StreetAddress`}
        label="ins_cancer_care_additional_insured_address_title"
        defaultValue={saved[`${kind}StreetAddress`]}
        isLong
      />
      <AreaField
        name={province}
        type="PROVINCE"
        label="ins_health_venaro_tekal_booking_province_title"
        innerNames={[district, ward]}
        defaultValue={saved[province]}
      />
      <AreaField
        name={district}
        type="CITY"
        label="ins_health_venaro_tekal_booking_district_title"
        parentName={province}
        innerNames={[ward]}
        defaultValue={saved[district]}
      />
      <AreaField
        name={ward}
        type="SUBDISTRICT"
        label="ins_health_venaro_tekal_booking_ward_title"
        parentName={district}
        defaultValue={saved[ward]}
      />
    </>
  );
}
