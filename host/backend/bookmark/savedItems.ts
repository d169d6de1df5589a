/*
 * Holds what the sample answers about bookmarks have in common: whether an item is saved, how its
 * bookmark is named, and the collections of a traveller. The answers to add and remove write
 * through `remember`, and the status reads through `isSaved`, all on the same `memory`.
 */
import type { BookmarkCollection } from '@/saved-items/bookmarkActions';
import type { SampleRequest } from '../../sample';

/** What travellers have saved or removed since the page was opened. */
export interface SavedItems {
  /**
   * An item missing here was neither saved nor removed so far; `false` means that it was removed.
   */
  isSavedById: Record<string, boolean>;
}

const ID_PREFIX = 'saved-';

/**
 * `bookmarkIdOf('2100331')` gives 'saved-2100331', and `inventoryIdOf` turns it back.
 */
export const bookmarkIdOf = (inventoryId: string) => `${ID_PREFIX}${inventoryId}`;

/** The item that the collector has saved long ago. */
const COLLECTED_ITEM = '2100331';

type Life = Pick<SampleRequest<never, SavedItems>, 'customer' | 'memory'>;

/**
 * `??` lets a remembered `false` win. Once the collector removes item 2100331, it stays removed;
 * with `||` it would appear saved again.
 */
export const isSaved = (inventoryId: string, { customer, memory }: Life) =>
  memory.isSavedById?.[inventoryId] ?? (customer === 'collector' && inventoryId === COLLECTED_ITEM);

export function remember(inventoryId: string, isSaved: boolean, memory: Life['memory']) {
  // The first call finds no record yet, and spreading undefined adds nothing.
  memory.isSavedById = { ...memory.isSavedById, [inventoryId]: isSaved };
}

/**
 * Cuts off the length of the prefix without checking it, so it expects an id made by
 * `bookmarkIdOf`.
 */
export const inventoryIdOf = (bookmarkId: string) => bookmarkId.slice(ID_PREFIX.length);

const picture = (name: string) => `/host/pictures/${name}.jpg`;

/** The latest first. */
const plans: Omit<BookmarkCollection, 'collectionId' | 'modifiedTime'>[] = [
  { title: 'Bali with the children', imageUrl: picture('beach'), isShared: true },
  { title: 'Kyoto in autumn', imageUrl: picture('lanterns') },
  { title: 'Rice terraces and small villages off the road', imageUrl: picture('terraces') },
  { title: 'Some day' },
  { title: 'Mount Bromo at sunrise', imageUrl: picture('volcano') },
  { title: 'Ha Long Bay', imageUrl: picture('bay') },
  { title: 'Bangkok, food only', imageUrl: picture('temple') },
  { title: 'Around Mount Fuji', imageUrl: picture('fuji') },
  { title: 'Singapore for a weekend', imageUrl: picture('city') },
  { title: 'Honeymoon', imageUrl: picture('beach') },
  { title: 'Grandma’s birthday', imageUrl: picture('guide') },
  { title: 'Lombok 2019', imageUrl: picture('bay') },
];

const DAY = 86_400_000;

/**
 * Times are set once, on loading, so they stay put while a list is read page by page. The first
 * plan gets id 5001 and is one day old, the twelfth 5012 and twelve days.
 */
export const collections: BookmarkCollection[] = plans.map((plan, index) => ({
  isShared: false,
  ...plan,
  collectionId: `${5001 + index}`,
  modifiedTime: Date.now() - (index + 1) * DAY,
}));
