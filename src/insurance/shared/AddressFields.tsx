import { type ComponentProps, use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Field } from '@/form-kit/Field';
import { FormContext } from '@/form-kit/FormContext';
import { useFormState } from '@/form-kit/useFormState';
import { validators } from '@/form-kit/validators';
import type { TextKey } from '@/localisation/i18nFacade';
import { insuranceRequest, useInsuranceRequest } from './insuranceRequest';
import { RecordSelectField } from './RecordSelectField';
import { useFetchedOptions } from './useFetchedOptions';

type PlaceId = string | number;

/** A place of the country, at one of the four levels. */
export interface GeoDetailItem {
  id: PlaceId;
  name?: string;
}

export interface GeoDetailRequest {
  type: 'PROVINCE' | 'CITY' | 'SUBDISTRICT' | 'URBAN';
  /** Of the place in which the others lie. */
  id?: PlaceId | null;
}

const fetchGeoDetail = insuranceRequest<GeoDetailRequest, { geoDetails?: GeoDetailItem[] }>(
  'FETCH_GEO_DETAIL',
  '/v2/home/GeoDetail',
);

export type AddressFieldName = 'province' | 'city' | 'district' | 'urban';

interface Level {
  name: AddressFieldName;
  type: GeoDetailRequest['type'];
  label: TextKey;
  searchPlaceholder: TextKey;
  missing: TextKey;
}

/** From the largest places to the smallest. */
const levels: readonly Level[] = [
  {
    name: 'province',
    type: 'PROVINCE',
    label: 'ins_property_protection_form_province',
    searchPlaceholder: 'ins_property_protection_form_province_search_placeholder',
    missing: 'ins_property_protection_form_province_empty',
  },
  {
    name: 'city',
    type: 'CITY',
    label: 'ins_property_protection_form_city',
    searchPlaceholder: 'ins_property_protection_form_city_search_placeholder',
    missing: 'ins_property_protection_form_city_empty',
  },
  {
    name: 'district',
    type: 'SUBDISTRICT',
    label: 'ins_property_protection_form_district',
    searchPlaceholder: 'ins_property_protection_form_district_search_placeholder',
    missing: 'ins_property_protection_form_subdistrict_empty',
  },
  {
    name: 'urban',
    type: 'URBAN',
    label: 'ins_property_protection_form_urban',
    searchPlaceholder: 'ins_property_protection_form_urban_search_placeholder',
    missing: 'ins_property_protection_form_urban_empty',
  },
];

interface AddressFieldsProps {
  countryId?: PlaceId;
  /** What the fields start with. */
  defaults?: { readonly [Name in AddressFieldName]?: GeoDetailItem };
  /** The fields that can't be changed. */
  locked?: readonly AddressFieldName[];
  /** What the lists call a place, if not by its name. */
  getLabel?: (place: GeoDetailItem) => string;
  /** Of each field. */
  style?: StyleProp<ViewStyle>;
}

/**
 * Four required fields of the form around them, each of which lists the places within the one chosen above it:
 * `province`, `city`, `district` and `urban`. Each holds the whole record of its place.
 */
export function AddressFields({
  countryId,
  defaults = {},
  locked = [],
  ...fields
}: AddressFieldsProps) {
  const form = use(FormContext);
  return levels.map(({ name, missing, ...level }, index) => {
    const smaller = levels.slice(index + 1);
    return (
      <Field
        key={name}
        {...fields}
        {...level}
        name={name}
        component={PlaceField}
        countryId={countryId}
        parentName={levels[index - 1]?.name}
        isLocked={locked.includes(name)}
        defaultValue={defaults[name]}
        rules={validators.requiredWith(missing)}
        onChange={() =>
          form?.setValue(Object.fromEntries(smaller.map((other) => [other.name, undefined])))
        }
      />
    );
  });
}

interface PlaceFieldProps
  extends Omit<ComponentProps<typeof RecordSelectField<GeoDetailItem>>, 'getId' | 'getName'>,
    Pick<AddressFieldsProps, 'countryId'> {
  type: GeoDetailRequest['type'];
  /** The field of the larger place; the largest lie in the country. */
  parentName?: AddressFieldName;
  isLocked: boolean;
}

function PlaceField({ type, countryId, parentName, isLocked, ...field }: PlaceFieldProps) {
  const parentId = useFormState(({ values }) =>
    parentName ? ((values[parentName] as GeoDetailItem | undefined)?.id ?? null) : countryId,
  );
  const { data, fetchData } = useFetchedOptions(
    ['fetchGeoDetail', { type, id: parentId }],
    useInsuranceRequest(fetchGeoDetail),
  );
  return (
    <RecordSelectField<GeoDetailItem>
      {...field}
      disabled={isLocked || parentId === null}
      getId={({ id }) => id}
      getName={({ name }) => name}
      data={data?.geoDetails}
      fetchData={fetchData}
      filterKeys={nameOnly}
    />
  );
}

const nameOnly = ['name'];
