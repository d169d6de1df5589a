import type { InfiniteData } from '@tanstack/react-query';
import { VacationRoot } from '@/vacation/root/VacationRoot';
import { vacationQueryClient } from '@/vacation/root/vacationQueryClient';
import type { GeoSearchRequest, GeoSearchResult } from '@/vacation/search/destinationRequests';
import { type Row, ratio } from '../measure';
import { openToUse, pause } from '../openToUse';
import { untilText } from '../openView';
import { answering } from '../sampleBackend';

const ROUNDS = 31;
const SIZE = 10;

const getPage = (page: number): GeoSearchResult => ({
  query: '',
  page,
  morePage: true,
  geos: Array.from({ length: SIZE }, (_, index) => {
    const place = (page - 1) * SIZE + index + 1;
    return { id: `${place}`, name: `Village ${place}.`, type: 'AREA', parentName: 'Bali' };
  }),
});

/** Finds places without end. */
const SearchRequest = answering<GeoSearchRequest>('/autocomplete/geo', ({ page }) => getPage(page));

const findScroller = (element: HTMLElement): HTMLElement =>
  element.scrollHeight > element.clientHeight && getComputedStyle(element).overflowY === 'auto'
    ? element
    : findScroller(element.parentElement as HTMLElement);

/** Opens a search of which so many places are loaded. Each call then scrolls on to the next ones. */
async function scrolling(places: number) {
  const query = `${places} places`;
  const pages = Array.from({ length: places / SIZE }, (_, index) => index + 1);
  const loaded: InfiniteData<GeoSearchResult, number> = {
    pages: pages.map(getPage),
    pageParams: pages,
  };
  const reset = () => vacationQueryClient.setQueryData(['vacation/geos', query], loaded);
  reset();
  const find = openToUse(query, () => (
    <VacationRoot rootTag={places} deepLink={`quorvanta://destination/search?query=${query}`} />
  ));
  const list = findScroller(await find('[role=link]', 'Village 20.'));

  // A list is as high as what was seen of it.
  while (!list.textContent?.includes(`Village ${places}.`)) {
    list.scrollTop = list.scrollHeight;
    await pause(100);
  }

  return async () => {
    list.scrollTop = 0;
    await pause(100);
    reset();
    await pause(100);
    // Near the end, but not there yet.
    list.scrollTop = list.scrollHeight - 1.3 * list.clientHeight;
    await pause(400);
    const isShown = untilText(`Village ${places + 1}.`)(list);
    const start = performance.now();
    list.scrollTop = list.scrollHeight;
    await isShown;
    return performance.now() - start;
  };
}

/** How many times as long the next page of a search takes where 500 places are loaded as where 20 are. */
export default async function compareSearches(): Promise<Row[]> {
  const { XMLHttpRequest } = globalThis;
  Object.assign(globalThis, { XMLHttpRequest: SearchRequest });
  const times = await ratio(await scrolling(20), await scrolling(500), ROUNDS);
  Object.assign(globalThis, { XMLHttpRequest });
  return [
    {
      what: 'the next places of a search that has 500 take',
      times,
      compared: 'as long as where it has 20',
      atMost: 2,
    },
  ];
}
