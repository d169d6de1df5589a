import type { AddressFieldName, GeoDetailItem } from '@/insurance/shared/AddressFields';

type PlaceId = GeoDetailItem['id'];

/** What the server knows of one level of an address. */
interface AddressOption {
  /** "0" where the customer chooses. */
  id?: PlaceId;
  defaultValue?: string;
  isEditable?: boolean;
}

export interface FullAddressDisplay {
  countryId?: PlaceId;
  addressOption?: Partial<Record<keyof typeof FULL_ADDRESS, AddressOption>>;
}

/** What is stored with the booking. */
export interface FullAddress {
  provinceId: PlaceId;
  provinceName?: string;
  cityId: PlaceId;
  cityName?: string;
  subDistrictId: PlaceId;
  subDistrictName?: string;
  urbanId: PlaceId;
  urbanName?: string;
  fullAddress: string;
}

type Places = Record<AddressFieldName, GeoDetailItem>;

export interface AddressForm extends Places {
  streetAddress: string;
}

/** The levels of an address with their fields, from the largest places to the smallest. */
const FULL_ADDRESS = {
  PROVINCE: 'province',
  CITY: 'city',
  SUBDISTRICT: 'district',
  URBAN: 'urban',
} as const satisfies Record<string, AddressFieldName>;

const levels = Object.entries(FULL_ADDRESS) as [keyof typeof FULL_ADDRESS, AddressFieldName][];

/** A place that is known counts only where the larger one around it is known too. */
export function getPresetPlaces({ addressOption = {} }: FullAddressDisplay): Partial<Places> {
  const places: Partial<Places> = {};
  for (const [level, field] of levels) {
    const { id, defaultValue = '' } = addressOption[level] ?? {};
    if (!id || String(id) === '0') break;
    places[field] = { id, name: defaultValue };
  }
  return places;
}

export const listLockedFields = ({ addressOption = {} }: FullAddressDisplay): AddressFieldName[] =>
  levels.filter(([level]) => !addressOption[level]?.isEditable).map(([, field]) => field);

export const getSavedPlaces = (saved: FullAddress): Places => ({
  province: { id: saved.provinceId, name: saved.provinceName },
  city: { id: saved.cityId, name: saved.cityName },
  district: { id: saved.subDistrictId, name: saved.subDistrictName },
  urban: { id: saved.urbanId, name: saved.urbanName },
});

export const toFullAddress = ({
  province,
  city,
  district,
  urban,
  streetAddress,
}: AddressForm): FullAddress => ({
  provinceId: province.id,
  provinceName: province.name,
  cityId: city.id,
  cityName: city.name,
  subDistrictId: district.id,
  subDistrictName: district.name,
  urbanId: urban.id,
  urbanName: urban.name,
  fullAddress: streetAddress,
});
