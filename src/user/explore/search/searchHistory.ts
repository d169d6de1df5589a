import { recentList } from '@/shared/store/recentList';

/** What somebody searched for in the articles, as it was typed. */
export const searchHistory = recentList<string>({ key: 'orvelSearchHistory', keepsPlace: true });
