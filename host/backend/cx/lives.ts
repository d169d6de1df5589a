import type {
  ChannelMaintenance,
  ContactUsTransaction,
  TransactionStatusCode,
  UserAccess,
} from '@/cx/contactUs/data/contactUsData';
import { dayFromToday, dayInWords } from '../../sample';
import { productIcon, products } from './products';

/** What customer service knows of one customer. */
export interface Life {
  /** What is special about it. */
  title: string;
  bookings: ContactUsTransaction[];
  access?: UserAccess;
  closedChannels?: (keyof ChannelMaintenance)[];
  /** Customer service has more to do than usual. */
  isBusy?: boolean;
}

interface Booking {
  id: number;
  title: string;
  /** One of host/backend/cx/products. */
  product?: string;
  /** Days from today. */
  day: number;
  time: string;
  status?: TransactionStatusCode;
  statusLabel?: string;
  addOns?: string[];
  hasItinerary?: boolean;
}

function describe({
  id,
  title,
  product = 'flight',
  day,
  time,
  status = 'TRANSACTION_SUCCESS',
  statusLabel = 'Purchase successful',
  addOns = [],
  hasItinerary = true,
}: Booking): ContactUsTransaction {
  const isIssued = status === 'TRANSACTION_SUCCESS';
  return {
    bookingData: {
      bookingId: id,
      itineraryId: hasItinerary ? `${id + 1}` : undefined,
      productType: product.toUpperCase(),
      transactionStatus: status,
      transactionStatusLabel: statusLabel,
      bookingTitle: title,
      productLabel: products[product].label,
      productIcon: productIcon(product),
      timeDetails: time,
      additionalProductInfo: addOns.map((label) => ({ type: 'ADDON', label })),
      issuanceStatus: isIssued ? 'ISSUED' : 'NOT_ISSUED',
      firstUsageTime: dayFromToday(day),
    },
    isEligibleInAppCall: isIssued,
    dedicatedLangAndPhoneItems: [],
  };
}

/** The nights of a hotel. */
const stay = (first: number, last: number) => `${dayInWords(first)} – ${dayInWords(last)}`;

const toBali = describe({
  id: 1180420351,
  title: 'Jakarta (CGK) → Bali / Denpasar (DPS)',
  day: 14,
  time: `${dayInWords(14)} • 09:40`,
  addOns: ['Flexi Ticket'],
});
const inUbud = describe({
  id: 1180433907,
  title: 'Sawah Terrace Ubud',
  product: 'hotel',
  day: 14,
  time: stay(14, 18),
});
const usual = [toBali, inUbud];

/** By their names in the page's address. The nameless one is the usual customer's. */
export const lives: Record<string, Life> = {
  '': { title: 'Two bookings', bookings: usual },
  'delayed-flight': {
    title: 'A delayed flight',
    access: 'URGENT_CONTACT_US',
    closedChannels: ['enableEmailAction'],
    isBusy: true,
    bookings: [
      describe({
        id: 1180457712,
        title: 'Jakarta (CGK) → Singapore (SIN)',
        day: 0,
        time: 'Today • 13:25, was 10:25',
      }),
      describe({
        id: 1180457790,
        title: 'Kampong Bay Hotel Singapore',
        product: 'hotel',
        day: 0,
        time: `Today – ${dayInWords(3)}`,
      }),
    ],
  },
  'part-paid-hotel': {
    title: 'A hotel paid in part',
    bookings: [
      describe({
        id: 1180461120,
        title: 'Braga Heritage Hotel Bandung',
        product: 'hotel',
        day: 27,
        time: stay(27, 29),
        status: 'TRANSACTION_PARTIALLY_SUCCESS',
        statusLabel: 'Paid in part',
      }),
      toBali,
    ],
  },
  refund: {
    title: 'A refund in progress',
    bookings: [
      describe({
        id: 1180398264,
        title: 'Jakarta (CGK) → Kuala Lumpur (KUL)',
        day: 9,
        time: `${dayInWords(9)} • 07:15`,
      }),
      inUbud,
    ],
  },
  'no-itinerary': {
    title: 'A booking without an itinerary',
    bookings: [
      describe({
        id: 1180470555,
        title: 'Surabaya (SUB) → Jakarta (CGK)',
        day: 22,
        time: `${dayInWords(22)} • 18:05`,
        status: 'TRANSACTION_PROCESSING',
        statusLabel: 'Payment is being processed',
        hasItinerary: false,
      }),
    ],
  },
  priority: { title: 'A priority customer', access: 'PRIORITY_CONTACT_US', bookings: [toBali] },
  'three-bookings': {
    title: 'Three bookings to filter',
    bookings: [
      ...usual,
      describe({
        id: 1180412208,
        title: 'Jakarta (GMR) → Bandung (BD)',
        product: 'train',
        day: 20,
        time: `${dayInWords(20)} • 08:15`,
        status: 'TRANSACTION_FAILED',
        statusLabel: 'Purchase failed',
      }),
    ],
  },
  'no-bookings': { title: 'No bookings', bookings: [] },
  'calls-closed': {
    title: 'Calls are closed',
    closedChannels: ['enableCallAction'],
    bookings: usual,
  },
  'all-closed': {
    title: 'Every channel is closed',
    closedChannels: ['enableCallAction', 'enableChatAction', 'enableEmailAction'],
    bookings: usual,
  },
};

export const lifeOf = (customer: string) => lives[customer] ?? lives[''];
