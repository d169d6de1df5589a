import type { GenderOption, Option } from '@/insurance/add-ons/people/healthContact';
import type { YearMonthDay } from '@/shared/forms/bookingFormUtils';

/** Who gets a part of what the insurance pays. */
export interface Beneficiary {
  fullName: string;
  birthDate?: YearMonthDay;
  gender: string;
  beneficiaryRelationshipWithPolicyHolder: string;
  /** Such as "50". */
  entitlementPercentage: string;
}

export interface BeneficiaryDisplay {
  genders?: GenderOption[];
  relationship?: Option[];
  defaultDateOfBirth?: YearMonthDay;
  minimumDateOfBirth?: YearMonthDay;
  maximumDateOfBirth?: YearMonthDay;
  /** What can be chosen, the whole at the end. */
  entitlementPercentage?: string[];
}

export interface BeneficiariesPayload {
  listBeneficiary?: (Beneficiary | null)[];
}

/** How the whole is shared at first, by the number of beneficiaries. */
export const defaultBeneficiarySplits: readonly (readonly string[])[] = [
  [],
  ['100'],
  ['50', '50'],
  ['40', '30', '30'],
];

export const MAX_BENEFICIARIES = 3;
