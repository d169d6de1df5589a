import type { ComponentType, ReactNode } from 'react';
import type { NavigateToLink } from '@/platform/TrackedAnchor';
import type {
  MerchandisingSection,
  MerchandisingSectionItem,
  Numeric,
} from './MerchandisingSection';

/** What a widget reports to the feed, which knows its section. */
export interface WidgetEvents {
  /** The user has seen an item, or several. */
  onContentSeen?: (seen: MerchandisingSectionItem | MerchandisingSectionItem[]) => unknown;
  /** An item was pressed; its link opens afterwards. */
  onContentClick?: (clicked: MerchandisingSectionItem) => unknown;
  /** The link of the heading or the button below the items was pressed; it opens afterwards. */
  onLoadSubSection?: (pressed: { link?: string }) => unknown;
  onNavigate?: NavigateToLink;
  /** The last item came into view. */
  onLoadNextItem?: (
    sectionId: Numeric,
    activeFilter: string | null,
    endOfItems?: boolean,
  ) => Promise<void>;
  /** Nothing is there yet of a filter. Resolves when the answer has been drawn in, or has failed. */
  onLoadItemsWithFilter?: (
    activeFilter: string | null,
    page: number,
    sectionId: Numeric,
  ) => Promise<void>;
  onCopyText?: (text: string) => void;
}

/** What every widget gets: the fields of its section, the events, and what the feed's host adds. */
export interface WidgetProps extends MerchandisingSection, WidgetEvents {
  /** What can be done with an item, drawn on its picture. */
  ActionComponent?: (item: MerchandisingSectionItem) => ReactNode;
  /** Pieces that only the screens have, by name; the same component at each call. */
  NativeComponents?: (name: string) => ComponentType<never>;
  testID?: string;
}
