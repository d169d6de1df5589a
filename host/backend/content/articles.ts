/*
 * Holds the articles of the backend as compact rows and expands them once, when the module loads,
 * into the full objects that lists, searches and pages read. What a row leaves out is derived: the
 * category comes from its key, the author and the day from its position, and the link from
 * category, title and id. Moving a row therefore changes what readers see of it and of the rows
 * below it. The result is one flat array, shared by whoever imports it.
 */
import { dayFromToday } from '@host/sample';

/**
 * Stands in an article as a shared object: articles by the same author point to the same entry of
 * the list below, so a change to one would show in all of them.
 */
interface Author {
  name: string;
  /**
   * A finished path with folder and ending, unlike the bare picture names in the rows.
   */
  picture: string;
}

/** An article that the backend knows. */
export interface Article {
  /**
   * The number of the row as text, because ids that are remembered elsewhere, such as the liked
   * "2101", are strings, and a strict comparison with a number would fail.
   */
  id: string;
  /**
   * Also the source of the slug in the link, so rewording a title changes the link, while the id
   * at its end stays the same.
   */
  title: string;
  /** One sentence that tells what it is about. */
  summary: string;
  /** The slug of its category, which its link names too. */
  category: string;
  /**
   * A slug that has a meaning only together with the category: "mountains" exists under both
   * "destinations" and "activities", with different names.
   */
  subcategory: string;
  /** What a search also finds it by. */
  place: string;
  /**
   * The path of the picture, built from the bare name in the row: "terraces" becomes
   * /host/pictures/terraces.jpg. Several articles share a picture.
   */
  image: string;
  author: Author;
  /** Such as "2026-03-09". */
  published: string;
  /** Opens it. */
  link: string;
}

/**
 * Articles take these in turn by their position in their category. Adding or removing an entry
 * hands most articles to another author, since the turn is counted with the length of this list.
 */
const authors: Author[] = [
  { name: 'Ayu Lestari', picture: '/host/pictures/guide.jpg' },
  { name: 'Daniel Tan', picture: '/host/pictures/bay.jpg' },
  { name: 'Nguyen Minh Anh', picture: '/host/pictures/lanterns.jpg' },
];

/** Id, title, summary, subcategory, place, picture: by category, the newest first. */
type Row = [
  id: number,
  title: string,
  summary: string,
  subcategory: string,
  place: string,
  image: string,
];

/**
 * The keys are the slugs of articleCategories, and the fourth value of a row is the slug of one of
 * that category's subcategories. The types accept any string for both, so a misspelt slug isn't
 * noticed when compiling. Ids have to be unique across all categories, not just within one,
 * because they identify an article on their own when it is liked or saved. A new article belongs
 * at the top of its category, as the day of publishing is counted from the position; there it
 * moves each older one three days back and on to the next author.
 */
const rows: Record<string, Row[]> = {
  tips: [
    [
      2101,
      'Bali on foot: five walks between rice and sea',
      'Leave the scooter at the hotel for a day: the island is at its best at four kilometres an hour.',
      'on-the-way',
      'Bali',
      'terraces',
    ],
    [
      2102,
      'What to pack for the rainy season',
      'Light, quick to dry and easy to fold: ten things that earn their place in the bag.',
      'packing',
      'Bali',
      'beach',
    ],
    [
      2103,
      'How to read a boarding pass',
      'Every letter on it means something, and two of them decide whether you sit together.',
      'on-the-way',
      'Jakarta',
      'city',
    ],
    [
      2104,
      'Paying abroad without losing a tenth of it',
      'Which card to take, which question to answer with no, and when cash still wins.',
      'money',
      'Singapore',
      'city',
    ],
    [
      2105,
      'Temple etiquette in ten sentences',
      'A sash, bare feet and a little patience: how to be a welcome guest.',
      'culture',
      'Bali',
      'temple',
    ],
    [
      2106,
      'A carry-on for two weeks',
      'One bag, seven kilos, no compromise on the shoes: a list that was tried on four islands.',
      'packing',
      'Lombok',
      'beach',
    ],
    [
      2107,
      'Getting from Ngurah Rai airport to Ubud',
      'Taxi, shuttle or driver: what each costs, and how long each really takes at five in the afternoon.',
      'on-the-way',
      'Bali',
      'guide',
    ],
    [
      2108,
      'Street food that your stomach will like too',
      'Follow the queue, look at the oil, start with soup.',
      'health',
      'Hanoi',
      'lanterns',
    ],
    [
      2109,
      'Tipping in Southeast Asia, country by country',
      'Where it is included, where it is welcome, and where it embarrasses everybody.',
      'money',
      'Bangkok',
      'city',
    ],
    [
      2110,
      'Travelling with a toddler: a realistic plan',
      'One sight a day, one nap a day, and a pool that opens early.',
      'family',
      'Bali',
      'bay',
    ],
    [
      2111,
      'Which side of the plane to sit on',
      'Volcanoes on the left, reefs on the right: window seats worth paying for.',
      'on-the-way',
      'Bali',
      'volcano',
    ],
    [
      2112,
      'A visa on arrival, step by step',
      'Four desks, two forms and one photo that you should have brought along.',
      'on-the-way',
      'Bali',
      'guide',
    ],
    [
      2113,
      'Sunscreen that leaves the reef alone',
      'What the label has to say, and how much of it you need at noon.',
      'health',
      'Bali',
      'bay',
    ],
    [
      2114,
      'How to bargain with a smile',
      'Know the price, name a lower one, and be ready to pay what is fair.',
      'money',
      'Ubud, Bali',
      'lanterns',
    ],
    [
      2115,
      'Learning to say thank you in seven languages',
      'It takes an evening, and it opens more doors than any guidebook.',
      'culture',
      'Everywhere',
      'guide',
    ],
    [
      2116,
      'Night buses: how to sleep and arrive',
      'Take the lower bed, the middle of the bus and a jumper.',
      'on-the-way',
      'Da Nang',
      'city',
    ],
    [
      2117,
      'Nyepi, the day on which an island is silent',
      'No light, no cars, no flights: how to plan around the quietest day of the year.',
      'culture',
      'Bali',
      'temple',
    ],
    [
      2118,
      'Insurance: what the small print says about scooters',
      'The licence that you have may not be the licence that counts.',
      'money',
      'Bali',
      'guide',
    ],
    [
      2119,
      'Water, ice and salad: what is safe where',
      'A short guide for the first three days, when it matters most.',
      'health',
      'Jakarta',
      'lanterns',
    ],
    [
      2120,
      'Two grandparents, two children, one villa',
      'How three generations shared eight days and still talk to each other.',
      'family',
      'Seminyak, Bali',
      'beach',
    ],
    [
      2121,
      'Photographs that nobody else has',
      'Go an hour earlier, walk a hundred metres further, turn around.',
      'culture',
      'Mount Batur, Bali',
      'volcano',
    ],
    [
      2122,
      'Working from a beach, honestly told',
      'The connection is fine. The sand, the glare and the coconut seller are the problem.',
      'on-the-way',
      'Canggu, Bali',
      'beach',
    ],
    [
      2123,
      'The first aid kit that fits a pocket',
      'Eight things for blisters, burns and the third curry.',
      'health',
      'Everywhere',
      'guide',
    ],
  ],
  culinary: [
    [
      2201,
      'Seven warungs that locals keep to themselves',
      'Plastic chairs, handwritten menus and the best sambal of the island.',
      'restaurants',
      'Bali',
      'lanterns',
    ],
    [
      2202,
      'A morning at Ben Thanh market',
      'Come hungry at six, and let the soup decide where you sit.',
      'markets',
      'Ho Chi Minh City',
      'lanterns',
    ],
    [
      2203,
      'Coffee from the slopes of a volcano',
      'Three farms that roast what grows behind the house.',
      'drinks',
      'Kintamani, Bali',
      'volcano',
    ],
  ],
  destinations: [
    [
      2301,
      'Nusa Penida in two days',
      'Cliffs at sunrise, mantas before lunch, and the road that you should let somebody else drive.',
      'islands',
      'Bali',
      'bay',
    ],
    [
      2302,
      'Mount Fuji without the crowd',
      'Five lakes, one of them almost empty on weekdays.',
      'mountains',
      'Kawaguchiko',
      'fuji',
    ],
    [
      2303,
      'Hoi An after the last tour bus',
      'The lanterns stay on, and the river belongs to the town again.',
      'towns',
      'Hoi An',
      'lanterns',
    ],
  ],
  activities: [
    [
      2401,
      'Learning to surf at thirty-five',
      'White water, a patient teacher and a board as long as a sofa.',
      'water',
      'Canggu, Bali',
      'beach',
    ],
    [
      2402,
      'Sunrise on Mount Batur',
      'Start at two, bring a torch, and have breakfast boiled in steam.',
      'mountains',
      'Bali',
      'volcano',
    ],
  ],
  health: [
    [
      2501,
      'Jet lag: what helps, and what only sells',
      'Light in the morning beats everything that comes in a bottle.',
      'sleep',
      'Everywhere',
      'city',
    ],
  ],
  news: [
    [
      2601,
      'The new night train to the north',
      'Two-bed cabins, a shower, and a window that opens.',
      'trains',
      'Hanoi',
      'city',
    ],
  ],
};

/**
 * Each run of characters other than a to z and 0 to 9 becomes a single hyphen, so the colon and
 * the space in "Bali on foot: five walks" give "bali-on-foot-five-walks" and not two hyphens in a
 * row. Lowering the case has to come first, or capitals would be replaced as well. Accented
 * letters also turn into hyphens, and a title that ends in a question mark would keep a hyphen at
 * its end. Two titles may give the same slug, which does no harm while the id follows it in the
 * link.
 */
const toSlug = (title: string) => title.toLowerCase().replace(/[^a-z0-9]+/g, '-');

/**
 * The index starts again at 0 in each category, so every category has an article from yesterday.
 * The third row of "tips", with index 2, gets the third author and the day -3 * 2 - 1 = -7, a week
 * ago; the fourth returns to the first author and lies ten days back. Categories follow each other
 * in the order of their keys, so the flat list is sorted by day within a category but not as a
 * whole. The days are worked out when the module loads and don't move on while the process runs.
 */
export const articles: Article[] = Object.entries(rows).flatMap(([category, ofCategory]) =>
  ofCategory.map(([id, title, summary, subcategory, place, image], index) => ({
    id: String(id),
    title,
    summary,
    category,
    subcategory,
    place,
    image: `/host/pictures/${image}.jpg`,
    author: authors[index % authors.length],
    published: dayFromToday(-3 * index - 1),
    link: `quorvanta://explore/${category}/${toSlug(title)}/${id}`,
  })),
);
