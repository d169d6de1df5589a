import type { RefObject } from 'react';
import { hostModule } from '@/platform/hostModules';
import { isRecord } from '@/platform/isRecord';
import type { BookingIdentifier, TrackedItinerary } from '@/platform/modules/QVNItineraryModule';
import { getViewTag, type NativeViewInstance } from '@/platform/nativeView';
import { isiOS } from '@/platform/operatingSystem';
import { removeNullProperties } from '@/shared/forms/bookingFormUtils';

/**
 * How a booking is named on its way through links and the host: by a record, or by its JSON text. It stays as it was
 * written, with every null.
 */
export type BookingKey = { [Field in keyof BookingIdentifier]?: string | null } | string;

/** A booking, and from where the host opened it. The host knows what the entry point means. */
export interface OpenedItinerary {
  bookingIdentifier?: BookingKey;
  entryPoint?: unknown;
}

interface HelpSection {
  itinerary: OpenedItinerary;
  /** Whether the section also offers the help center … */
  isHelpCenterEnabled: boolean;
  /** … and the messages. */
  isMessageCenterEnable: boolean;
}

type CapturedView = RefObject<NativeViewInstance | null> | NativeViewInstance | number;

const entryPoints = {
  activeBooking: 'ENTRY_POINT_ACTIVE_BOOKING',
  others: 'ENTRY_POINT_OTHERS',
  relatedItems: 'ENTRY_POINT_RELATED_ITEMS',
  transactionDetail: 'ENTRY_POINT_TRANSACTION_DETAIL',
} as const;

const actions = {
  refund: 'ACTION_REFUND',
  reschedule: 'ACTION_RESCHEDULE',
  sendETicket: 'ACTION_SEND_ETICKET',
  manageBooking: 'ACTION_MANAGE_BOOKING',
  sendReceipt: 'ACTION_SEND_RECEIPT',
  successSendReceipt: 'ACTION_SUCCESS_SEND_RECEIPT',
  sendCompanyReceipt: 'ACTION_SEND_COMPANY_RECEIPT',
  successSendCompanyReceiptUnchecked: 'ACTION_SUCCESS_SEND_COMPANY_RECEIPT_UNCHECKED',
  successSendCompanyReceiptChecked: 'ACTION_SUCCESS_SEND_COMPANY_RECEIPT_CHECKED',
  contactUs: 'ACTION_CONTACT_US',
  sendMessage: 'ACTION_SEND_MESSAGE',
  sendAsPDF: 'ACTION_SEND_AS_PDF',
  sendAsScreenshot: 'ACTION_SEND_AS_SCREENSHOT',
  helpCenter: 'ACTION_HELP_CENTER',
  expandNeedHelp: 'ACTION_EXPAND_NEED_HELP',
  collapseNeedHelp: 'ACTION_COLLAPSE_NEED_HELP',
} as const;

const host = () => hostModule('QVNItineraryModule');

type ConstantName =
  (typeof entryPoints)[keyof typeof entryPoints] | (typeof actions)[keyof typeof actions];

/** The host's own values under our names. An older host has none. */
const readConstants = <Name extends string>(names: Record<Name, ConstantName>) => {
  const constants = Object.entries<ConstantName>(names).map(([name, constant]) => [
    name,
    host()?.[constant],
  ]);
  return Object.fromEntries(constants) as Record<Name, string>;
};

const NO_BOOKING: BookingIdentifier = {
  bookingId: '',
  itineraryId: '',
  productMappingId: '',
  itineraryType: '',
  auth: '',
};

const NO_ITINERARY: TrackedItinerary = {
  bookingId: '',
  itineraryId: '',
  itineraryType: '',
  userTripStatus: '',
};

/** A record may come as its JSON text. */
const parse = (value: unknown): unknown =>
  typeof value === 'string' && value ? JSON.parse(value) : value;

/** The host takes texts alone. An iPhone's would end over a null, which reaches it as an object. */
function toHostKey(booking?: BookingKey): unknown {
  const key = parse(booking);
  return isRecord(key) ? removeNullProperties(key) : key;
}

const keyOf = ({ bookingIdentifier }: OpenedItinerary) => toHostKey(bookingIdentifier);

/** Arguments that iOS doesn't take. */
const onAndroid = <Args extends unknown[]>(...args: Args) => (isiOS() ? [] : args) as Partial<Args>;

/** Android knows by itself which booking is open. */
const keyOniOS = (itinerary: OpenedItinerary): [key?: unknown] => {
  const key = keyOf(itinerary);
  return isiOS() ? [key] : [];
};

const askFor =
  (operation: 'getItineraryWithBookingIdentifier' | 'requestItineraryWithBookingIdentifier') =>
  async (booking: BookingKey = NO_BOOKING): Promise<unknown> =>
    parse(await host()[operation](toHostKey(booking)));

const openHelp =
  (screen: 'navigateToHelpCenter' | 'navigateToSendMessage' | 'navigateToContactUs') =>
  ({ itinerary, isHelpCenterEnabled, isMessageCenterEnable }: HelpSection): void =>
    host()[screen](
      keyOf(itinerary),
      ...onAndroid(itinerary.entryPoint, isHelpCenterEnabled, isMessageCenterEnable),
    );

/**
 * The bookings of the host, and its screens around them: the one place that knows what iOS and Android want to
 * be told.
 */
export const itineraryBridge = {
  get entryPoint() {
    return readConstants(entryPoints);
  },

  get action() {
    return readConstants(actions);
  },

  trackOpen(source: unknown, booking: BookingKey = NO_BOOKING): void {
    host().trackOpen(source, booking);
  },

  trackAction(itinerary = NO_ITINERARY, action = '', isMarked = false, more: unknown = null): void {
    host().trackAction(itinerary, action, ...onAndroid(isMarked, more));
  },

  /** What the host has already; nothing where it would have to ask. */
  getItineraryWithBookingIdentifier: askFor('getItineraryWithBookingIdentifier'),
  requestItineraryWithBookingIdentifier: askFor('requestItineraryWithBookingIdentifier'),

  isHelpCenterVisible: (itinerary: OpenedItinerary) =>
    host().isHelpCenterVisible(...keyOniOS(itinerary)),
  isSendMessageVisible: (itinerary: OpenedItinerary) =>
    host().isSendMessageVisible(...keyOniOS(itinerary)),

  tapAccordion({ isExpanded, ...section }: HelpSection & { isExpanded: boolean }): void {
    const { itinerary, isHelpCenterEnabled, isMessageCenterEnable } = section;
    host().tapAccordion(
      keyOf(itinerary),
      ...onAndroid(itinerary.entryPoint),
      isExpanded,
      ...onAndroid(isHelpCenterEnabled, isMessageCenterEnable),
    );
  },

  navigateToHelpCenter: openHelp('navigateToHelpCenter'),
  navigateToSendMessage: openHelp('navigateToSendMessage'),
  navigateToContactUs: openHelp('navigateToContactUs'),
  navigateToPurchaseList: (itinerary: OpenedItinerary) =>
    host().navigateToPurchaseList(...keyOniOS(itinerary)),

  openSendReceipt: ({ itinerary, itemName }: { itinerary: OpenedItinerary; itemName?: string }) =>
    host().openSendReceipt(keyOf(itinerary), ...onAndroid(itemName, itinerary.entryPoint)),

  /** Shares one picture of all these views, in their order. Rejects where one of them isn't drawn. */
  async shareAsScreenshot({ refs = [] }: { refs?: CapturedView[] } = {}): Promise<unknown> {
    return host().shareAsScreenshot(refs.map(toViewTag));
  },
};

function toViewTag(captured: CapturedView): unknown {
  if (typeof captured === 'number') return captured;
  const view = 'current' in captured ? captured.current : captured;
  if (!view) throw new Error('ref.current is null');
  const tag = getViewTag(view);
  if (!tag) throw new Error(`findNodeHandle failed to resolve view=${view}`);
  return tag;
}
