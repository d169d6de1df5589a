/** Texts by page and key. */
export const GET_CR = '/v2/resource/content';

/** Addresses of pictures by group and name. */
export const GET_IR = '/v2/content/resource/image';
