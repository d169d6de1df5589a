import type { YearMonthDay } from '@/shared/forms/bookingFormUtils';
import type { CurrencyValue } from '@/shared/money/currencyValueFormatter';
import type { RootInitialProps } from '@/shared/navigation/types';

/** The event at the seat-chart service. */
export interface SeatMapSpec {
  eventKey: string;
  publicKey: string;
  /** Where the customer may sit. */
  availableCategories?: string[];
  /** How long the seats stay held, in milliseconds. */
  seatHoldExpiration?: number;
  /** How long the customer has to finish the booking, from the page's start, in milliseconds. */
  bookingExpiration?: number;
}

interface TotalPrice {
  numOfDecimalPoint?: number | string;
  currencyValue?: CurrencyValue;
}

export interface TicketType {
  identifier?: string;
  /** How many of them: each is for one person. */
  number: number;
  /** Of all tickets of the type. */
  totalPrice?: TotalPrice;
}

/** What the customer has chosen before. It goes back to the host whole. */
export interface ExperienceBookingSpec {
  selectedDate: YearMonthDay;
  selectedTimeSlot: { label: string; [field: string]: unknown };
  experienceBookingTicketEntranceType?: TicketType[] | null;
  [field: string]: unknown;
}

export interface ProductInfo {
  id?: string;
  name?: string;
}

/** What the host opens the root with. The records come as JSON texts. */
export interface SeatPickerLaunchProps extends RootInitialProps {
  experienceSeatMapSpec: string;
  experienceBookingSpec: string;
  productInfo: string;
  /** Language and country, joined by "_". */
  locale: string;
  /** What the booking earns. */
  totalLoyaltyPoint?: string | number;
}

export type SeatPickerRouteParams = {
  experienceSeatMapSpec: SeatMapSpec;
  experienceBookingSpec: ExperienceBookingSpec;
  productInfo: ProductInfo;
  subtitle: string;
  bookingExpiration?: number;
  seatHoldExpiration?: number;
  totalLoyaltyPoint?: string | number;
  /** Set by the page: what the header's back button does. */
  backHandler?: () => void;
};

/** What the chart says of a seat that the customer picks or gives back. */
export interface ChartSeatMessage {
  /** The seat's id at the service. */
  id: string;
  selected: boolean;
  labels: { section?: string; parent?: string; own?: string };
  /** The token under which the service holds the seats. */
  chart: { holdToken?: string };
}

export interface ReleaseSeatRequest {
  holdToken?: string;
  eventKey: string;
}
