/*
 * Expands short rows into the posts of the explore feed and hands them out page by page. Ids,
 * authors, likes and times are calculated from the position of a row, so the feed looks varied yet
 * is the same after each start, apart from the days. A few positions get extras or lose fields
 * through a table of exceptions that is laid over the finished post. The expanded list is built
 * once, and callers filter it before they pass it to the paging function.
 */
import { dayFromToday } from '@host/sample';
import type { ExploreFeedItem } from '@/mono/explore/exploreItems';

/** Whoever posts: name, picture. */
const authors: [name: string, image: string][] = [
  ['ayulestari', 'guide'],
  ['daniel.tan', 'bay'],
  ['minhanh.travels', 'lanterns'],
  ['kenji_m', 'fuji'],
  ['Quorvanta Explore', 'city'],
  ['putri.wanders', 'beach'],
];

/** Topic, place, what it shows, its width to its height, title; pictures that are films are marked. */
type Row = [topic: string, place: string, media: string, ratio: string, title: string];

/**
 * The position of a row matters, since the exceptions below are tied to it: a row inserted at the
 * top would give the outline and the label of row 1 to another post. It also sets the likes, 12 +
 * (index * 37) % 400, which lie between 12 and 411: row 10 has 382, row 11 only 19. Topic and
 * place should be ids from the hashtags in exploreTopics.ts, or no hashtag will list the post.
 */
const rows: Row[] = [
  ['beaches', 'bali', 'beach', '3:4', 'Low tide at Nusa Dua, before anyone is up'],
  ['food', 'bali', 'lanterns', '1:1', 'Five warungs in Ubud where the cooks eat too'],
  ['temples', 'japan', 'temple.webm', '9:16', 'Morning prayer, one minute without words'],
  ['mountains', 'japan', 'fuji', '4:5', 'Mount Fuji from the cheap side of the lake'],
  ['cities', 'singapore', 'city.webm', '3:4', 'Marina Bay after the last train'],
  ['nature', 'bali', 'terraces', '3:4', 'Jatiluwih: which path is still quiet'],
  [
    'mountains',
    'bali',
    'volcano',
    '1:1',
    'Up Mount Batur for the sunrise. Leave at two, bring a jacket',
  ],
  ['beaches', 'vietnam', 'bay.webm', '3:4', 'Kayaks in Ha Long Bay'],
  ['food', 'vietnam', 'lanterns', '4:5', 'Hoi An by night, one bowl at a time'],
  ['temples', 'bali', 'temple', '3:4', 'What to wear at Tanah Lot'],
  ['cities', 'japan', 'city', '1:1', 'A day in Tokyo on one metro ticket'],
  ['nature', 'japan', 'fuji', '3:4', 'Cherry trees a week after the crowds'],
  ['beaches', 'bali', 'beach', '4:5', 'Learn to surf in Canggu for the price of lunch'],
  ['cities', 'singapore', 'city', '3:4', 'Rooftops that cost nothing'],
  ['food', 'japan', 'guide', '1:1', 'My aunt’s ramen shop has eight seats'],
  ['nature', 'vietnam', 'terraces', '4:5', 'Sapa in the rain is better'],
  ['temples', 'japan', 'temple', '1:1', 'Kyoto: ten gates before breakfast'],
  ['mountains', 'bali', 'volcano', '3:4', 'Ijen’s blue fire, and how to breathe there'],
  ['beaches', 'vietnam', 'bay', '3:4', 'An island with one road'],
  ['food', 'singapore', 'city', '4:5', 'Hawker centres, ranked by a taxi driver'],
  ['nature', 'bali', 'terraces', '1:1', 'Waterfalls north of Munduk'],
  ['cities', 'vietnam', 'lanterns', '3:4', 'Crossing the street in Hanoi'],
  ['temples', 'bali', 'temple.webm', '3:4', 'A ceremony that we were asked to join'],
  ['mountains', 'japan', 'fuji', '1:1', 'Huts on the way up: book these two'],
  ['beaches', 'bali', 'beach', '3:4', 'Snorkelling off Amed, no boat needed'],
  ['food', 'bali', 'guide', '4:5', 'Babi guling, from the market to the plate'],
  ['cities', 'japan', 'city.webm', '9:16', 'Shibuya in the rain'],
  ['nature', 'japan', 'terraces', '3:4', 'Tea fields an hour from Nagoya'],
  ['temples', 'vietnam', 'lanterns', '1:1', 'The pagoda on one pillar'],
  ['mountains', 'vietnam', 'volcano', '4:5', 'Fansipan without the cable car'],
  ['beaches', 'singapore', 'bay', '1:1', 'Sentosa on a weekday'],
  ['food', 'japan', 'lanterns', '3:4', 'Street food in Osaka after ten'],
  ['cities', 'singapore', 'city', '1:1', 'Tiong Bahru on foot'],
  ['nature', 'bali', 'volcano', '3:4', 'Camping beside Lake Tamblingan'],
  ['temples', 'japan', 'temple', '4:5', 'A night in a monastery on Mount Koya'],
  ['beaches', 'vietnam', 'bay', '3:4', 'Phu Quoc’s empty south'],
  ['mountains', 'japan', 'fuji', '3:4', 'Snow monkeys, and the bus that goes there'],
  ['food', 'vietnam', 'guide', '1:1', 'Egg coffee: three cafés, one winner'],
  ['cities', 'vietnam', 'city', '4:5', 'Saigon from the back of a scooter'],
  ['nature', 'vietnam', 'terraces', '3:4', 'Caves that you can swim through'],
  ['beaches', 'bali', 'beach', '1:1', 'Sunset at Jimbaran, with fish'],
  ['temples', 'bali', 'temple', '3:4', 'Besakih without the guides at the gate'],
  ['cities', 'japan', 'city', '3:4', 'Capsule hotels for tall people'],
  ['food', 'singapore', 'lanterns', '1:1', 'Kaya toast, explained'],
];

/**
 * Takes the bare name without folder or ending. Films don't go through here, as they bring an
 * ending of their own.
 */
export const picture = (name: string) => `/host/pictures/${name}.jpg`;

/** Posts that look unlike the others, by their places. */
const specials: Partial<Record<number, Partial<ExploreFeedItem>>> = {
  1: {
    outline: { colors: ['#FF5E1F', '#F0298A', '#931682'] },
    featuredInfo: {
      label: { text: 'Editor’s pick', color: '#FFFFFF', bgColor: '#931682', bgAlpha: 0.9 },
    },
  },
  3: { metaInfo: { iconUrl: '/host/pictures/flags/jp.svg', label: 'Yamanashi' } },
  5: { topLeftInfo: { iconUrl: '/host/pictures/badge.png' } },
  7: { author: undefined },
  13: { author: undefined, reaction: undefined },
};

/**
 * Adds to a feed item the two values by which the backend filters. Both also stand inside the
 * item, as geo and as metadata.topic, but there they are meant for the page.
 */
export interface ExplorePost extends ExploreFeedItem {
  /**
   * An id such as "beaches", without the # of the title that the hashtag shows.
   */
  topic: string;
  /**
   * An id such as "bali" that hashtags and the places of exploreTopics.ts compare with exactly.
   */
  place: string;
}

/** Every post of the backend, the latest first. */
export const explorePosts: ExplorePost[] = rows.map(
  ([topic, place, media, mediaRatio, title], index) => {
    // A name with an ending is a film: "temple.webm" splits into "temple" and "webm", while
    // "beach" leaves isFilm undefined. The first part also names the still, so each film needs a
    // .jpg of the same name for its thumbnail.
    const [still, isFilm] = media.split('.');
    // Steps through the authors by five, which for six of them gives 0, 5, 4, 3, 2, 1 and then 0
    // again. This reaches everybody only as long as the number of authors shares no factor with 5;
    // with five or ten of them some would never post.
    const [name, image] = authors[(index * 5) % authors.length];
    // Falls by 7 with each row, from 88410 to 88403 and on, so that later posts have the higher
    // ids. The exceptions are spread last in the object below: an author set to undefined there
    // removes the one that was chosen here.
    const id = `${88410 - index * 7}`;
    return {
      id,
      topic,
      place,
      title,
      deeplink: `quorvanta://user/post/${id}`,
      geo: place,
      media: {
        type: isFilm ? 'VIDEO' : 'IMAGE',
        url: isFilm ? `/host/pictures/${media}` : picture(still),
        thumbnail: picture(still),
      },
      mediaRatio,
      author: { name, image: picture(image) },
      reaction: { count: 12 + ((index * 37) % 400) },
      metadata: { topic },
      ...(index % 4 === 1 && { postedTime: Date.parse(dayFromToday(-index)) }),
      ...specials[index],
    };
  },
);

/**
 * The 44 posts of the full list make two whole pages and a third one of four.
 */
const PAGE_SIZE = 20;

/** The next posts of a list that was shown as far as the cursor says, as every feed answers. */
export function continueList(posts: ExplorePost[], cursor: string | null | undefined) {
  // The cursor is the number of posts already shown, as text. Without one the list starts at its
  // beginning.
  const start = Number(cursor ?? 0);
  // Past the end, slice returns fewer items or none instead of failing.
  const items = posts.slice(start, start + PAGE_SIZE);
  // The next cursor counts what was really returned: after 20 and 40, the last page of 44 posts
  // answers "44". It is never null, so the end shows in a page that is short or empty, and asking
  // again with "44" gives no items and the same cursor.
  return {
    items,
    nextCursor: `${start + items.length}`,
    recommendationId: `reco-${posts.length}-${start}`,
    abTestConfig: { explore_feed_card_style: 'masonry-2' },
  };
}
