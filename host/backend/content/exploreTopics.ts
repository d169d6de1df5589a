/*
 * Answers what the backend knows of a hashtag, a free word or a place: a header for the page and
 * the posts that belong to it. A request is tried as a place first, then as a word, then as a
 * hashtag, and each way ends in the same kind of topic, which differs by its header and by the
 * test that picks posts. That test is handed out too, so that the list of sections can be narrowed
 * to one topic. All of it reads the shared list of posts and leaves it as it is.
 */
import { dayFromToday } from '@host/sample';
import type { DiscoverySectionInfo, HashtagHeaderInfo } from '@/mono/explore/exploreItems';
import { type ExplorePost, explorePosts } from './explorePosts';

/** How a request names a hashtag, a free word or a place. */
export interface TopicRequest {
  /**
   * Either the id of a hashtag or a word behind a prefix, such as "keyword-ramen".
   */
  topic?: string;
  /**
   * Wins over the topic when both are given.
   */
  keyword?: string;
  /**
   * The bare number, without the "geo-" that the table of places puts before it. With it, topic
   * and keyword are ignored.
   */
  geoId?: string;
  landmarkId?: string;
}

const pictogram = (product: string) => `/host/pictures/products/${product}.svg`;
/**
 * Takes the code of a country and not the id of a hashtag: "bali" shows the flag "id".
 */
const flag = (country: string) => `/host/pictures/flags/${country}.svg`;

/** Id, title, how many posts there are, picture. The last one has none yet. */
export const hashtags = [
  ['beaches', '#beaches', '12.4K posts', pictogram('cruise')],
  ['food', '#foodie', '31K posts', pictogram('gift-voucher')],
  ['temples', '#temples', '8,210 posts', pictogram('experience')],
  ['mountains', '#abovetheclouds', '5,034 posts', pictogram('bus-travel')],
  ['cities', '#citylights', '19.7K posts', pictogram('hotel')],
  ['nature', '#intothegreen', '7,655 posts', pictogram('villa')],
  ['bali', '#bali', '44K posts', flag('id')],
  ['japan', '#japan', '38K posts', flag('jp')],
  ['vietnam', '#vietnam', '16.1K posts', flag('vn')],
  ['singapore', '#singaporeanditsneighbourhoodsonfoot', '9,318 posts', flag('sg')],
  ['quiet-corners', '#quietcorners', 'No posts yet', pictogram('account')],
].map(([id, title, subtitle, icon]) => ({ id, title, subtitle, icon }));

/**
 * The id goes into the link as "topic", the field by which findTopic looks it up again.
 */
export const linkToHashtag = (id: string) => `quorvanta://explore/tags?topic=${id}`;

/**
 * Hashtags name either a topic or a place, so one test covers both: "food" matches by topic,
 * "bali" by place. A new topic must not share its id with a place, or their posts would mix.
 */
const isAbout = (id: string) => (post: ExplorePost) => post.topic === id || post.place === id;

/** Hashtags with some of their posts, those left out that have none. */
export const listSections = (belongs = (_post: ExplorePost) => true): DiscoverySectionInfo[] =>
  hashtags
    .map(({ id, title, icon }) => ({
      type: 'Hashtag',
      title,
      subtitle: 'See all',
      icon,
      deeplink: linkToHashtag(id),
      highlightedItems: explorePosts.filter(isAbout(id)).filter(belongs).slice(0, 7),
    }))
    .filter(({ highlightedItems }) => highlightedItems.length > 0);

/**
 * A header together with the key to its posts. Several places may share a key: the province of
 * Bali and the night market in Gianyar both show the posts from "bali".
 */
interface Place extends HashtagHeaderInfo {
  title: string;
  /** Which posts were taken there. */
  place: string;
}

/**
 * Gives the same hours to all seven days. A closing time below the opening time, as in "17:00" to
 * "2:00", belongs to the following night.
 */
const everyDay = (openTime: string, closeTime: string) =>
  [0, 1, 2, 3, 4, 5, 6].map((openDay) => ({ openDay, openTime, closeTime }));

/**
 * One suggestion for each airport code, all from Jakarta, leaving in 21 days and returning four
 * days later. The days are set when the module loads, since the table of places calls this while
 * it is built.
 */
const flightsTo = (...destinations: string[]) =>
  destinations.map((destination) => ({
    origin: 'CGK',
    originGeoName: 'Jakarta',
    destination,
    startDate: dayFromToday(21),
    endDate: dayFromToday(25),
  }));

const banner = {
  productBannerImageUrl: '/host/pictures/city.jpg',
  productBannerDeeplink: 'quorvanta://promotion/first-flight',
};

/** By the id that links name: countries and regions first, then landmarks. */
const places: Record<string, Place> = {
  'geo-392': {
    title: 'Japan',
    subtitle: '38K posts',
    place: 'japan',
    attributes: {
      type: 'Country',
      geoLocation: { lat: '36.2048', lon: '138.2529' },
      flightRecommendation: flightsTo('TYO', 'OSA', 'SPK'),
      ...banner,
    },
  },
  'geo-10030': {
    title: 'Bali, Indonesia',
    subtitle: '44K posts',
    place: 'bali',
    attributes: {
      type: 'Province',
      geoLocation: { lat: -8.4095, lon: 115.1889 },
      flightRecommendation: flightsTo('DPS'),
      ...banner,
    },
  },
  'geo-20417': {
    title: 'Anambas Islands and the Northern Natuna Sea, Riau Islands',
    subtitle: 'No posts yet',
    place: 'anambas',
    attributes: { type: 'Regency' },
  },
  'landmark-71': {
    title: 'Gianyar Night Market',
    subtitle: '640 posts',
    place: 'bali',
    attributes: {
      type: 'Market',
      geoLocation: { lat: -8.5401, lon: 115.3271 },
      address: 'Jl. Ngurah Rai, Gianyar, Bali 80511',
      openingHours: everyDay('17:00', '2:00'),
      parentGeoName: 'Bali',
      parentGeoId: '10030',
      nearestAirportCode: 'DPS',
    },
  },
  'landmark-12': {
    title: 'Kinkaku-ji',
    subtitle: '3,120 posts',
    place: 'japan',
    attributes: {
      type: 'Temple',
      geoLocation: { lat: 35.0394, lon: 135.7292 },
      address: '1 Kinkakujicho, Kita Ward, Kyoto 603-8361',
      openingHours: everyDay('9:00', '17:00'),
      parentGeoName: 'Kyoto',
      parentGeoId: '10412',
      nearestAirportCode: 'KIX',
    },
  },
};

/**
 * What findTopic returns for each kind of request, so callers needn't know whether they hold a
 * place, a word or a hashtag.
 */
interface Topic {
  header: HashtagHeaderInfo;
  /**
   * The same test that picked the posts, for use on other lists, such as by listSections.
   */
  belongs: (post: ExplorePost) => boolean;
  listPosts: (order: 'top' | 'recent') => ExplorePost[];
}

/**
 * A post without a reaction counts as 0 and comes last, since the calculated likes start at 12.
 */
const loveOf = ({ reaction }: ExplorePost) => Number(reaction?.count ?? 0);

/**
 * Filters once and keeps the result, so both orders of a topic work on the same posts.
 */
function createTopic(header: HashtagHeaderInfo, belongs: Topic['belongs']): Topic {
  const posts = explorePosts.filter(belongs);
  // The header is spread after the share message, so one that brings its own message keeps it.
  return {
    header: { shareMessage: `Look what travellers tell of ${header.title}`, ...header },
    belongs,
    // toSorted returns a copy, so sorting by likes can't disturb the "recent" order, which is that
    // of the posts themselves. Posts with equal likes stay latest first. For "singapore" the top
    // order begins with 403, 396 and 322 likes. The recent order hands out the kept array itself,
    // so callers must not change it.
    listPosts: (order) =>
      order === 'top' ? posts.toSorted((one, other) => loveOf(other) - loveOf(one)) : posts,
  };
}

/** What the backend knows of a topic or a place. */
export function findTopic({ topic, keyword, geoId, landmarkId }: TopicRequest): Topic | undefined {
  // The prefix keeps the numbers of regions and landmarks apart, which could otherwise meet in one
  // table.
  const placeId = geoId ? `geo-${geoId}` : `landmark-${landmarkId}`;
  if (geoId || landmarkId) {
    // Takes the key to the posts out of the header, so that it isn't sent along. The empty object
    // lets an unknown id fall through to the check below instead of failing here.
    const { place, ...header } = places[placeId] ?? {};
    // An unknown place ends here and isn't tried as a hashtag. A known place without posts, such
    // as the Anambas Islands, still gets a topic, with an empty list.
    if (!place) return undefined;
    // Names the part of the share link that tells what the number means: 392 is a country, 10030
    // with the type "Province" a region.
    const kind = landmarkId
      ? 'landmark'
      : header.attributes?.type === 'Country'
        ? 'country'
        : 'region';
    return createTopic(
      {
        ...header,
        topicId: placeId,
        addedToInterest: false,
        shareLink: `quorvanta://explore/geo/${kind}/${geoId ?? landmarkId}`,
      },
      (post) => post.place === place,
    );
  }

  // Both "keyword-ramen" and "keyword:ramen" give "ramen". A topic without the prefix gives
  // undefined and goes on to the hashtags.
  const word = keyword ?? /^keyword[-:]?(.*)/.exec(topic ?? '')?.[1];
  // Compares with undefined because an empty word is still a search: it is a part of every title
  // and brings all posts.
  if (word !== undefined) {
    return createTopic(
      { title: word, addedToInterest: null, shareLink: `quorvanta://explore/tags?keyword=${word}` },
      ({ title = '' }) => title.toLowerCase().includes(word.toLowerCase()),
    );
  }

  // Reached only when neither a place nor a word was asked for. The id has to match exactly,
  // including its case.
  const hashtag = hashtags.find(({ id }) => id === topic);
  if (!hashtag) return undefined;
  // The id leaves the header here and returns as topicId, the name that places use too.
  const { id, ...header } = hashtag;
  return createTopic(
    {
      ...header,
      topicId: id,
      addedToInterest: false,
      shareLink: linkToHashtag(id),
      merchandising:
        id === 'bali' ? { storefront: 'explore', pageName: 'explore-bali' } : undefined,
    },
    isAbout(id),
  );
}
