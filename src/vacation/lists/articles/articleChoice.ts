import type { ArticleChoice, ArticleFilterSection, ArticleOptions } from './articleRequests';

const setAll = (items: ArticleOptions, isChosen: (name: string) => boolean): ArticleOptions =>
  Object.fromEntries(Object.keys(items).map((name) => [name, isChosen(name)]));

export const toggleFilter = (
  filters: ArticleFilterSection[],
  type: string,
  name: string,
): ArticleFilterSection[] =>
  filters.map((section) =>
    section.type === type
      ? { ...section, items: { ...section.items, [name]: !section.items[name] } }
      : section,
  );

export const clearFilters = (filters: ArticleChoice['filters']): ArticleChoice['filters'] =>
  filters?.map((section) => ({ ...section, items: setAll(section.items, () => false) })) ?? null;

/** Articles are sorted in one way at a time. */
export const sortBy = (
  options: ArticleOptions,
  chosen: string,
): ArticleChoice['sortingFilter'] => ({
  items: setAll(options, (name) => name === chosen),
});

export const hasChosenFilter = (filters: ArticleChoice['filters']): boolean =>
  filters?.some(({ items }) => Object.values(items).includes(true)) ?? false;
