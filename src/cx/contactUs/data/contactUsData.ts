import type { PRIORITY_LABEL, TRANSACTION_STATUS, USER_ACCESS } from '@/cx/shared/cxConstants';

type ValueOf<Names> = Names[keyof Names];

/** Values that the backend may extend one day. */
type Known<Value extends string> = Value | (string & {});

export type TransactionStatusCode = Known<ValueOf<typeof TRANSACTION_STATUS>>;
export type PriorityLabel = Known<ValueOf<typeof PRIORITY_LABEL>>;
export type UserAccess = Known<ValueOf<typeof USER_ACCESS>>;

/** Everything that the contact-us page shows of its customer; whatever is missing counts as empty. */
export interface ContactUsData {
  /** The bookings, in the order in which they are shown. */
  transactionDetail?: ContactUsTransaction[];
  supportedLangAndPhone?: LangAndPhone[];
  /** What a call or chat without a booking can be about. */
  productCategoryList?: ProductCategory[];
  userAccessValue?: UserAccessValue;
  contentFeatureControl?: ContentFeatureControl;
}

export interface ContactUsTransaction {
  bookingData: ContactUsBookingData;
  /** Whether a call inside the app can be started for this booking. */
  isEligibleInAppCall?: boolean;
  /** Numbers for this booking alone, in place of the common ones. */
  dedicatedLangAndPhoneItems?: LangAndPhone[];
}

export interface ContactUsBookingData {
  /** Missing for a booking that is still being made. */
  bookingId?: string | number;
  /** Without one nothing is known about refunds. */
  itineraryId?: string | null;
  /** In upper case, such as "FLIGHT". */
  productType: string;
  transactionStatus: TransactionStatusCode;
  transactionStatusLabel?: string;
  bookingTitle?: string;
  productLabel?: string;
  productIcon?: string;
  timeDetails?: string;
  additionalProductInfo?: unknown[];
  issuanceStatus?: Known<'ISSUED' | 'NOT_ISSUED'>;
  firstUsageTime?: unknown;
}

/** The call-centre numbers of one language. */
export interface LangAndPhone {
  /** In lower case; "en" is the international group. */
  countryCode: string;
  label: string;
  langIconUrl?: string;
  phoneNumbersData?: PhoneNumberData[];
}

export interface PhoneNumberData {
  phoneNumber: string;
  description?: string;
  keyword?: string;
  notes?: string;
  phoneIconUrl?: string;
  metadata?: { status?: string } | null;
}

export interface ProductCategory {
  productCategoryId: string;
  productCategoryName: string;
  productCategoryImageUrl?: string;
  helpCenterCategoryId?: string;
  copsProductId?: string;
}

export interface UserAccessValue {
  routingAccess?: UserAccess;
  /** Whether a call inside the app can be started without a booking. */
  isEligibleInAppCall?: boolean;
}

export interface ContentFeatureControl {
  channelMaintenance?: ChannelMaintenance | null;
  backlogAnnouncement?: {
    enableAnnouncement?: boolean;
    /** For priority customers. */
    enableVIPAnnouncement?: boolean;
  } | null;
}

/** Which channels work; one that is false is under maintenance. */
export interface ChannelMaintenance {
  enableCallAction: boolean;
  enableChatAction: boolean;
  enableEmailAction: boolean;
  enableInternetCallWithNoBID: boolean;
}

export type TextsByKey = Record<string, string | undefined>;

export interface CallCenterNumberRequest {
  selectedLanguage: string;
  selectedPhoneNumber: string;
  /** In upper case. */
  phoneCountryCode: string;
  /** The number is about the pay-later product. */
  isKredova: boolean;
  bookingId?: string | number;
  productType?: string;
  transactionStatus?: string;
  additionalProductInfo?: unknown[];
  isEligibleInAppCall?: boolean;
}
