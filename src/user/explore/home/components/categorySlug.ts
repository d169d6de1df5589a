/** What the backend calls a category by its address: "culinary" for "/explore/culinary". */
export const getCategorySlug = (url = ''): string => url.split('/')[2] ?? '';
