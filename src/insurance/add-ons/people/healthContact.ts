import type { AddOnPageParams } from '@/insurance/add-ons/AddOnPage';
import type { AddOnTracking } from '@/insurance/add-ons/AddOnTracking';
import type { PhotosPayload } from '@/insurance/add-ons/vehicle/photoGroups';
import type { ReusableComponentOption } from '@/insurance/product-form/ReusableComponent';
import type { InsuranceBookingPageSpec } from '@/insurance/shared/insuranceSpecs';
import type { YearMonthDay } from '@/shared/forms/bookingFormUtils';
import type { TravelerFormData } from '@/shared/store/bookingEntries';

export interface Option {
  value: string;
  label?: string;
}

export interface GenderOption extends ReusableComponentOption {
  /** The one to begin with. */
  selected?: boolean;
}

/** The photos of one kind of document. */
export interface IdPhotoGroup {
  /** That of an ID type, but for the passport. */
  value?: string;
  label?: string;
  photoAddonDisplayDescription?: { photoType?: string; title?: string }[];
}

/** What can be said of a person whom an insurance is about. The later fields are of cancer care. */
export interface HealthContactDisplay {
  relationship?: string;
  genders?: GenderOption[];
  genderIsEditable?: boolean;
  placeOfBirths?: Option[];
  provinces?: Option[];
  defaultDateOfBirth?: YearMonthDay;
  minimumDateOfBirth?: YearMonthDay;
  maximumDateOfBirth?: YearMonthDay;
  dateOfBirthIsEditable?: boolean;
  useWorkingNow?: boolean;
  idTypes?: Option[];
  idIssuedPlace?: Option[];
  minimumIDIssuedDate?: YearMonthDay;
  maximumIDIssuedDate?: YearMonthDay;
  minimumIDExpiredDate?: YearMonthDay;
  maximumIDExpiredDate?: YearMonthDay;
  insuranceHealthPhotoAddonDisplay?: { insurancePhotoGroup?: IdPhotoGroup[] };
}

/** What the insurer gets to know. Each of the two forms fills the fields that it asks for. */
export interface HealthContact {
  fullName?: string;
  emailAddress?: string;
  relationship?: string | null;
  birthDate?: YearMonthDay | null;
  birthPlace?: string | null;
  gender?: string;
  isEmployed?: boolean;
  idType?: string;
  idNumber?: string;
  idIssuedPlace?: string;
  idIssuedDate?: YearMonthDay | null;
  idExpiredDate?: YearMonthDay | null;
  idProvince?: string;
  idDistrict?: string;
  idWard?: string;
  idStreetAddress?: string;
  idBuildingAddress?: string;
  isResidenceAddress?: boolean;
  residenceProvince?: string;
  residenceStreetAddress?: string;
  usePermanentAddress?: boolean;
  permanentProvince?: string;
  permanentDistrict?: string;
  permanentWard?: string;
  permanentStreetAddress?: string;
  permanentBuildingAddress?: string;
  insurancePhotosAddOn?: PhotosPayload;
}

export interface HealthContactParams extends AddOnPageParams<HealthContact> {
  pageTitle: string;
  addOnDisplay: HealthContactDisplay;
  /** What was entered before. */
  addOnData?: HealthContact;
  tracking?: AddOnTracking;
  /** Given where the person is the one whom the booking can reach. */
  bookingContact?: TravelerFormData;
  insuranceBookingSpec?: InsuranceBookingPageSpec;
}

export const findOption = <Found extends { value: unknown }>(
  options: readonly Found[] = [],
  value: unknown,
) => options.find((option) => option.value === value);
