/**
 * Lists the categories of articles with their subcategories, as fixed data that nothing here
 * changes. The order of the array is the order in which the menu shows them. The slugs are the
 * keys by which the articles in articles.ts are grouped, so renaming one here without the other
 * leaves its articles without a category.
 */
interface Category {
  /**
   * Has to be unique among the categories, although a subcategory may share it: "health" is a
   * category and also a part of "tips".
   */
  slug: string;
  name: string;
  description: string;
  /** Names of the subcategories by their slugs. */
  subcategories: Record<string, string>;
}

/** Where the articles belong, in the order of the menu. */
export const articleCategories: Category[] = [
  {
    slug: 'destinations',
    name: 'Destinations',
    description: 'Places worth a detour, and when to be there',
    subcategories: { islands: 'Islands', mountains: 'Mountains', towns: 'Towns' },
  },
  {
    slug: 'culinary',
    name: 'Culinary',
    description: 'What to eat, where to sit, and what to order next',
    subcategories: { restaurants: 'Restaurants', markets: 'Markets', drinks: 'Drinks' },
  },
  {
    slug: 'activities',
    name: 'Activities',
    description: 'For everybody who can’t lie on a beach for a week',
    subcategories: { water: 'In the water', mountains: 'In the mountains' },
  },
  {
    slug: 'tips',
    name: 'Travel tips',
    description: 'Small things that make a long way shorter',
    subcategories: {
      'on-the-way': 'On the way',
      packing: 'Packing',
      money: 'Money',
      culture: 'Culture',
      health: 'Staying well',
      family: 'With children',
    },
  },
  {
    slug: 'health',
    name: 'Health',
    description: 'Arrive rested, and stay well',
    subcategories: { sleep: 'Sleep' },
  },
  {
    slug: 'news',
    name: 'News',
    description: 'New routes, new rules',
    subcategories: { trains: 'Trains' },
  },
];
