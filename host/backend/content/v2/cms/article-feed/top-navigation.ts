/*
 * Builds the menu of the article pages: groups with fixed titles, the categories in each, and up
 * to three summarised articles per category.
 */
import { sample } from '@host/sample';
import type { CategoryMenu } from '@/user/explore/article/articleFeed';
import type { SavedItems } from '../../../../bookmark/savedItems';
import { articleCategories } from '../../../articleCategories';
import { articlesIn, summarise } from '../../../articleSummaries';

interface TopNavigation {
  data: { category: string };
  answer: CategoryMenu;
}

/** Titles of the menu's groups, and the categories in each. */
const groups: Record<string, string[]> = {
  Destinations: ['destinations'],
  Culinary: ['culinary'],
  Activities: ['activities'],
  'Good to know': ['tips', 'health', 'news'],
};

/**
 * Categories appear in the order of articleCategories, not in that of the slugs in a group. A slug
 * without a category is left out silently, and a new category shows up only after its slug is
 * added to a group.
 */
export default sample<TopNavigation, SavedItems>((life) => ({
  listMenu: Object.entries(groups).map(([groupTitle, slugs]) => ({
    groupTitle,
    categories: articleCategories
      .filter(({ slug }) => slugs.includes(slug))
      .map(({ slug, name, description }) => ({
        title: name,
        description,
        url: `/explore/${slug}`,
        articles: summarise(articlesIn(slug).slice(0, 3), life),
      })),
  })),
}));
