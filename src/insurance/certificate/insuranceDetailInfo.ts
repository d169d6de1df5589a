/** What is known of one policy. Texts, dates and amounts are written as the customer reads them. */
export interface InsuranceDetailInfo {
  insurancePolicyIdText?: string;
  /** A booking with several policies has their numbers here, joined by commas. */
  insurancePolicyId?: string;
  /** In the order of the numbers above. */
  certificates?: PolicyDocument[];
  insuranceProductName?: string;
  insuranceProductType?: string;
  insurancePlanId?: string | number;
  insurancePlanName?: string;
  insuranceProvider?: { insuranceProviderName?: string; insuranceProviderLogo?: string };
  /** What the insured were booking when they were insured. */
  insuranceMainProduct?: { mainProductBookingId?: string };
  insuranceDetails?: string;
  insurancePolicyStartDate?: string;
  insurancePolicyEndDate?: string;
  insuranceInsuredPassengerList?: InsuredPersonEntry[];
  carInsuranceTripCardInfo?: CarInfo;
  motorcycleInsuranceTripCardInfo?: { motorcycleInfoSection?: VehicleInfo };
  propertyInsuranceSpecificInformation?: { insuredPropertyInfo?: HomeInfo };
  healthVenaroTekalInsuranceTripCardInfo?: HolderAndInsured;
  healthCancerInsuranceTripCardInfo?: HolderAndInsured;
  hasAdditionalBenefit?: boolean;
  disclaimers?: CertificateDisclaimer[];
  isResendEmailInECertificate?: boolean;
  bookingEmail?: string;
  isClaimable?: boolean;
  /** HTML. */
  proceedClaimInfo?: string;
  /** Where the insurer takes claims itself. */
  proceedClaimLink?: string;
  proceedClaimListLink?: string;
  /** "WEBVIEW" shows the insurer's pages here; all others are opened by the application. */
  proceedClaimType?: string;
  proceedClaimWithHeader?: boolean;
}

interface PolicyDocument {
  label?: string;
  certificateUrl?: string;
}

export interface InsuredPersonEntry {
  id?: string | number;
  titlePrefix?: string;
  insuredPersonName?: string;
  /** "ADULT", "CHILD", "INFANT". */
  insuredPersonType?: string;
  dateOfBirth?: string;
}

export interface HolderAndInsured {
  policyHolder?: InsuredPersonEntry;
  insuredPerson?: InsuredPersonEntry;
}

export interface VehicleInfo {
  yearManufacturer?: string;
  name?: string;
}

export interface CarInfo {
  carInfoSection?: VehicleInfo;
  carAccessoriesSection?: {
    accessoriesValue?: string;
    carAccessories?: { id?: string | number; iconUrl?: string; accessoryName?: string }[];
  };
}

export interface HomeInfo {
  buildingUsage?: string;
  buildingCoverage?: string;
  cityProvince?: string;
  address?: string;
}

export interface CertificateDisclaimer {
  /** HTML. Without it there is nothing to show. */
  content?: string;
  backgroundColor?: string;
  borderColor?: string;
  actionLink?: string;
  actionTitle?: string;
}
