/*
 * Answers a request for one page of travel articles. The articles of a place, or all of them when
 * none is given, are narrowed by the chosen filters, put in the chosen order and cut to the page.
 * The answer also hands back the filters and orders with what is chosen in each. The names in the
 * two tables below are both what is shown and the keys under which a request marks its choices, so
 * renaming one changes what a request must send.
 */
import { isSaved, type SavedItems } from '@host/backend/bookmark/savedItems';
import { findArticles } from '@host/backend/content/articleSummaries';
import { type Article, articles } from '@host/backend/content/articles';
import { findPlace } from '@host/backend/vacation/places';
import { sample } from '@host/sample';
import type {
  ArticleListResponse,
  ArticleOptions,
} from '@/vacation/lists/articles/articleRequests';

interface GetArticles {
  data: {
    geoId: string | null;
    pageNo: number;
    pageSize: number;
    filters: { type: string; items: ArticleOptions }[] | null;
    sortingFilter: { items: ArticleOptions } | null;
  };
  answer: ArticleListResponse;
}

/**
 * Each name shown leads to the value that an article carries: "Food and drink" finds the category
 * "culinary". An author's value has to equal the author's name.
 */
const filters: { type: string; sectionTitle: string; names: Record<string, string> }[] = [
  {
    type: 'CATEGORY',
    sectionTitle: 'What it is about',
    names: { Tips: 'tips', 'Food and drink': 'culinary', Destinations: 'destinations' },
  },
  {
    type: 'AUTHOR',
    sectionTitle: 'Who wrote it',
    names: { 'Ayu Lestari': 'Ayu Lestari', 'Daniel Tan': 'Daniel Tan' },
  },
];

/** "2026-03-09" is 9 Mar 2026. */
const toWords = (day: string) => {
  // toDateString gives "Mon Mar 09 2026": the weekday is skipped, and Number drops the leading
  // zero. With a time added the day is read as local; a bare date is read as UTC and would show
  // the day before to the west of Greenwich.
  const [, month, date, year] = new Date(`${day}T00:00`).toDateString().split(' ');
  return `${Number(date)} ${month} ${year}`;
};

/**
 * Days written as year, month and day sort correctly as plain text, so no dates are built here.
 */
const orders: Record<string, (one: Article, other: Article) => number> = {
  Newest: (one, other) => other.published.localeCompare(one.published),
  Oldest: (one, other) => one.published.localeCompare(other.published),
  'By title': (one, other) => one.title.localeCompare(other.title),
};

export default sample<GetArticles, SavedItems>(({ data, ...life }) => {
  const { geoId, pageNo, pageSize } = data;
  const applied = filters.map(({ type, sectionTitle, names }) => {
    // A section that the request leaves out counts as nothing chosen, and a chosen name that the
    // table lacks is dropped.
    const chosen = data.filters?.find((section) => section.type === type)?.items ?? {};
    const items = Object.fromEntries(Object.keys(names).map((name) => [name, !!chosen[name]]));
    return { type, sectionTitle, items };
  });
  const chosenOrder = data.sortingFilter?.items ?? {};
  // If several orders are marked, the first in the table wins; if none is, the newest come first.
  const order = Object.keys(orders).find((name) => chosenOrder[name]) ?? 'Newest';

  // Within a section one match is enough, but every section has to agree: Tips and Destinations by
  // Daniel Tan finds his articles of either category. A section without a choice lets everything
  // through. The index pairs each section with its table, which works because both lists have the
  // same order.
  const isWanted = ({ category, author }: Article) =>
    applied.every(({ items }, index) => {
      const wanted = Object.keys(items).filter((name) => items[name]);
      const { names } = filters[index];
      return (
        wanted.length === 0 || wanted.some((name) => [category, author.name].includes(names[name]))
      );
    });
  // An id that belongs to no known place is itself used as the text to look for.
  const ofPlace = geoId ? findArticles(findPlace(geoId)?.name ?? geoId) : articles;
  // The filter makes a new array, so sorting does not reorder the shared list of articles.
  const found = ofPlace.filter(isWanted).sort(orders[order]);
  // Pages count from 0: page 1 of size 10 takes items 10 to 19 and ends at 20, and page 2 is
  // offered only if more than 20 were found.
  const end = (pageNo + 1) * pageSize;
  return {
    articleSection: {
      items: found
        .slice(pageNo * pageSize, end)
        .map(({ id, link, title, image, author, published }) => ({
          id,
          link,
          attributes: {
            id,
            title,
            image,
            authorName: author.name,
            authorImage: author.picture,
            bottomText: toWords(published),
            isBookmarked: isSaved(id, life),
          },
        })),
    },
    filters: applied,
    sortingFilter: {
      items: Object.fromEntries(Object.keys(orders).map((name) => [name, name === order])),
    },
    nextPageNo: end < found.length ? pageNo + 1 : undefined,
  };
});
