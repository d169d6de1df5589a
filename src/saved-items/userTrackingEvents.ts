import type { BookmarkId } from './BookmarkReducer';

export const BOOKMARK_TRACKING_NAME = 'user.savedItems.frontEnd';
export const PLATFORM_TRACKING_NAME = 'mobileApp.platform.frontEnd';
export const SECTION_CONTENT_FEED = 'CONTENT FEED';

/** The names of events, and what the traveller chose in them. */
export const UserEventConst = {
  CLICK_LOGIN_POPUP: 'CLICK LOGIN POP UP',
  LOGIN: 'LOGIN',
  CANCEL: 'CANCEL',
  SAVE: 'SAVE ITEM',
  UNSAVE: 'UNSAVE',
  UNSAVE_ITEM: 'UNSAVE ITEM',
  PRODUCT_DETAIL: 'PRODUCT_DETAIL',
  UNDO_UNSAVE: 'UNDO UNSAVE',
  OPEN_SAVED_ITEMS: 'OPEN SAVED ITEMS',
  ADD_NEW_ITEM: 'ADD NEW ITEM',
  CANCEL_PRODUCT_ADD_TO_COLLECTION: 'CANCEL PRODUCT ADD TO COLLECTION',
  PRODUCT_ADD_TO_COLLECTION: 'PRODUCT ADD TO COLLECTION',
  LOAD_SUB_SECTION: 'LOAD SUB SECTION',
  CONTENTS_SEEN: 'CONTENTS SEEN',
  END_OF_FEED: 'END OF FEED',
  CLICK_CONTENT: 'CLICK CONTENT',
} as const;

/** How events of merchandising items label their figures. */
export const MerchandisingItemTrackingParams = {
  eventItem: 'DEEPLINK',
  positionType: 'CONTENT POSITION',
  secondPositionType: 'GROUP POSITION',
  aggregatedItems: 'NUMBER OF CONTENTS',
  secondAggregatedItems: 'NUMBER OF GROUPS',
};

export interface UserTrackingEvent {
  type?: 'TRACKING/USER';
  /** The table that the event goes to; without it that of the platform. */
  trackingName?: string;
  eventName: string;
  [field: string]: unknown;
}

const createEvent =
  (trackingName: string) =>
  (eventName: string, fields: object): UserTrackingEvent => ({
    ...fields,
    type: 'TRACKING/USER',
    trackingName,
    eventName,
  });

const savedItemsEvent = createEvent(BOOKMARK_TRACKING_NAME);
const platformEvent = createEvent(PLATFORM_TRACKING_NAME);

interface ItemFields {
  /** The inventory type. */
  productType: string;
  bookmarkId?: BookmarkId;
}

interface EntryFields {
  productType: string;
  /** Who shows the item. */
  productName?: string;
}

/** Where something is saved, such as "VACATION_DESTINATION". */
export const getEntryPoint = ({ productName, productType }: EntryFields) =>
  [productName, productType].filter(Boolean).join('_').toUpperCase();

const withEntryPoint = <Fields extends EntryFields>({ productName, ...fields }: Fields) => ({
  ...fields,
  entryPoint: getEntryPoint({ productName, productType: fields.productType }),
});

export const userEventClickLoginPopup = (fields: {
  eventItem: 'LOGIN' | 'CANCEL';
  productType: string;
  inventoryId: string;
}) => savedItemsEvent(UserEventConst.CLICK_LOGIN_POPUP, fields);

export const userEventSaveItem = (
  fields: EntryFields & ItemFields & { inventoryId: string; result: string },
) => savedItemsEvent(UserEventConst.SAVE, withEntryPoint(fields));

export const userEventUnsaveItem = (
  fields: EntryFields & ItemFields & { eventItem: 'UNSAVE' | 'UNDO UNSAVE' },
) =>
  savedItemsEvent(UserEventConst.UNSAVE_ITEM, { ...withEntryPoint(fields), isNotification: false });

export const userEventOpenSavedItems = (fields: EntryFields) =>
  savedItemsEvent(UserEventConst.OPEN_SAVED_ITEMS, withEntryPoint(fields));

export const userEventAddNewItem = (
  fields: EntryFields & ItemFields & { result: string; collectionId: string },
) => savedItemsEvent(UserEventConst.ADD_NEW_ITEM, withEntryPoint(fields));

export const userEventCancelProductAddToCollection = (fields: ItemFields) =>
  savedItemsEvent(UserEventConst.CANCEL_PRODUCT_ADD_TO_COLLECTION, fields);

export const userEventProductAddToCollection = (fields: ItemFields) =>
  savedItemsEvent(UserEventConst.PRODUCT_ADD_TO_COLLECTION, fields);

interface SectionFields {
  section?: string;
  /** The section's id and name, with a bar between them. */
  subSection?: string;
}

/** A section's link was pressed. The position counts from 1. */
export const userEventLoadSubsection = (
  fields: SectionFields & {
    subSectionPosition: number;
    deeplinkUrl?: string;
    /** What is counted, and how many there are. */
    aggregatedItems: string;
    aggregatedItemsVolume: number;
  },
) => platformEvent(UserEventConst.LOAD_SUB_SECTION, { ...fields, section: SECTION_CONTENT_FEED });

export const userEventContentsSeen = (fields: SectionFields) =>
  platformEvent(UserEventConst.CONTENTS_SEEN, fields);

export const userEventEndOfFeed = (fields: SectionFields) =>
  platformEvent(UserEventConst.END_OF_FEED, fields);

export const userEventClickContent = (fields: object) =>
  platformEvent(UserEventConst.CLICK_CONTENT, fields);
