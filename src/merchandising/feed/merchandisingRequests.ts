import { UserProviderModule } from '@/platform/UserProviderModule';
import { demandContent } from '@/shared/queries/noContent';
import type {
  MerchandisingSection,
  MerchandisingSectionItem,
  Numeric,
} from '../MerchandisingSection';
import { MerchandisingService } from './MerchandisingService';

interface RequestedPage {
  storefront?: string;
  pageName?: string;
  params?: Record<string, unknown>;
}

export interface MerchandisingPageRequest extends RequestedPage {
  /** Pages count from 1. */
  pagination: { sectionsPerPage?: number; page?: number };
}

export interface MerchandisingPage {
  sections?: MerchandisingSection[];
  /** No further page of sections follows. */
  endOfCollections?: boolean;
  requestId?: string;
}

export interface MerchandisingItemsRequest extends RequestedPage {
  sectionId?: Numeric;
  /** The value of the filter; null asks for all items. */
  sectionFilter: string | null;
  pagination: { itemsPerPage?: number; page: number };
}

export interface MerchandisingItems {
  items?: MerchandisingSectionItem[];
  endOfItems?: boolean;
}

/** Each request has a client of its own, since a client remembers the session of its latest request. */
async function post<Answer>(path: string, { params, ...request }: RequestedPage) {
  const { data } = await new MerchandisingService().fetch<Answer>('POST', path, {
    ...request,
    params: {
      activeCurrencyId: UserProviderModule.getCurrency(),
      currentLongitude: null,
      currentLatitude: null,
      ...params,
    },
  });
  return demandContent(data);
}

export const fetchPage = (request: MerchandisingPageRequest) =>
  post<MerchandisingPage>('/v2/merchandising/page/content', request);

export const fetchItems = (request: MerchandisingItemsRequest) =>
  post<MerchandisingItems>('/v2/merchandising/section/content', request);
