import type { MerchandisingSection, Numeric } from '../MerchandisingSection';
import {
  fetchItems,
  fetchPage,
  type MerchandisingItems,
  type MerchandisingPage,
} from './merchandisingRequests';

export interface MerchandisingContentOptions {
  storefront?: string;
  pageName?: string;
  /** Further parameters of every request. */
  params?: Record<string, unknown>;
  /** The page of sections to ask for, from 1. */
  page?: number;
  sectionsPerPage?: number;
  itemsPerPage?: number;
  /** Sections that the caller holds already. With them, the second page is left for later. */
  initialSections?: MerchandisingSection[] | null;
  /** An answer that the caller holds already: with its sections, no page is asked for. */
  data?: MerchandisingPage;
  /** Of a feed that shows one section. */
  sectionId?: Numeric;
}

interface MerchandisingContent {
  state: 'loading' | 'loaded' | 'error';
  /** Until the first page has come or failed. */
  isFirstFetch: boolean;
  endOfCollections: boolean;
  sections: MerchandisingSection[];
}

type Change<Value> = (before: Value) => Value;

/** Which page of items has come last, and whether that was all. */
interface Progress {
  page: number;
  endOfItems: boolean;
}

/** What a section shows at first is counted under its first filter. One filter alone doesn't count. */
const firstFilterOf = ({ filters = [] }: MerchandisingSection) =>
  filters.length > 1 ? filters[0].value : null;

const PAGE = 'page';
const keyOf = (sectionId: Numeric | undefined, filter: string | null) =>
  JSON.stringify([`${sectionId}`, filter]);

const append = (before: MerchandisingContent, page: MerchandisingPage): MerchandisingContent => ({
  state: 'loaded',
  isFirstFetch: false,
  endOfCollections: page.endOfCollections ?? false,
  sections: [...before.sections, ...(page.sections ?? [])],
});

/** Fetches a merchandising page and what its sections lack, and knows how far each of them has come. */
export class MerchandisingLoader {
  /** What can be shown before anything is asked for. */
  readonly start: MerchandisingContent;
  private readonly progress = new Map<string, Progress>();
  /** The requests under way: nothing is asked for twice at a time. */
  private readonly requests = new Map<string, Promise<void>>();

  constructor(
    private readonly options: MerchandisingContentOptions,
    private readonly update: (change: Change<MerchandisingContent>) => void,
  ) {
    const { initialSections, data } = options;
    const isGiven = initialSections !== undefined;
    const held: MerchandisingContent = {
      state: isGiven ? 'loaded' : 'loading',
      isFirstFetch: !isGiven,
      endOfCollections: false,
      sections: initialSections ?? [],
    };
    this.start = data?.sections && !this.isPageForLater ? append(held, this.take(data)) : held;
  }

  private get isPageForLater() {
    return this.options.initialSections !== undefined && this.options.page === 2;
  }

  /** Asks for what `start` lacks. */
  begin() {
    if (!this.isPageForLater && !this.options.data?.sections) this.loadPage();
  }

  reload = () => {
    this.update((before) => ({ ...before, state: 'loading' }));
    return this.loadPage();
  };

  private loadPage() {
    return this.once(PAGE, async () => {
      const { storefront, pageName, sectionsPerPage, page, params, data } = this.options;
      const answer = data?.sections
        ? data
        : await fetchPage({
            storefront,
            pageName,
            pagination: { sectionsPerPage, page },
            params,
          }).catch(() => undefined);
      if (!answer?.sections) {
        this.update((before) => ({ ...before, state: 'error', isFirstFetch: false }));
        return;
      }
      const { requestId } = answer;
      const sections = answer.sections.map((section) => ({ ...section, requestId }));
      const taken = this.take(answer === data ? data : { ...answer, sections });
      this.update((before) => append(before, taken));
    });
  }

  /** The next page of a section's items under a filter. */
  loadNextItem = async (sectionId: Numeric | undefined, filter: string | null) => {
    const progress = this.progress.get(keyOf(sectionId, filter));
    if (!progress || progress.endOfItems) return;
    await this.loadItems(sectionId, filter, progress.page + 1, true);
  };

  /** A page of a section's items under a filter, usually the first one. */
  loadItemsWithFilter = async (
    filter: string | null,
    page: number,
    sectionId = this.options.sectionId,
  ) => {
    if (this.progress.get(keyOf(sectionId, filter))?.endOfItems) return;
    await this.loadItems(sectionId, filter, page, false);
  };

  private loadItems(
    sectionId: Numeric | undefined,
    filter: string | null,
    page: number,
    isNext: boolean,
  ) {
    const key = keyOf(sectionId, filter);
    return this.once(key, async () => {
      if (isNext) this.updateSection(sectionId, () => ({ isLoadingNextItems: true }));
      const { storefront, pageName, itemsPerPage, params } = this.options;
      const answer = await fetchItems({
        storefront,
        pageName,
        sectionId,
        sectionFilter: filter,
        pagination: { itemsPerPage, page },
        params,
      }).catch(() => undefined);
      if (answer) this.count(key, answer.endOfItems, page);
      this.updateSection(sectionId, ({ items = [] }) => ({
        isLoadingNextItems: false,
        ...(answer?.items?.length && {
          items: [...items, ...answer.items],
          ...(isNext && { endOfItems: answer.endOfItems }),
        }),
      }));
    });
  }

  private once(key: string, ask: () => Promise<void>): Promise<void> {
    const underWay = this.requests.get(key);
    if (underWay) return underWay;
    const request = ask().finally(() => this.requests.delete(key));
    this.requests.set(key, request);
    return request;
  }

  private updateSection(
    sectionId: Numeric | undefined,
    change: (section: MerchandisingSection) => Partial<MerchandisingSection>,
  ) {
    this.update((before) => ({
      ...before,
      sections: before.sections.map((section) =>
        String(section.sectionId) === String(sectionId)
          ? { ...section, ...change(section) }
          : section,
      ),
    }));
  }

  private take<Page extends MerchandisingPage>(page: Page): Page {
    for (const section of page.sections ?? []) {
      const { sectionId, filters = [], endOfItems } = section;
      // Items of the further filters may have come along, but no page of them has.
      for (const { value } of filters.slice(1)) this.count(keyOf(sectionId, value), false, 0);
      this.count(keyOf(sectionId, firstFilterOf(section)), endOfItems);
    }
    return page;
  }

  private count(
    key: string,
    endOfItems?: MerchandisingItems['endOfItems'],
    page = (this.progress.get(key)?.page ?? 0) + 1,
  ) {
    this.progress.set(key, { page, endOfItems: Boolean(endOfItems) });
  }
}
