const PATTERN_CHARACTERS = /[\\^$.*+?()[\]{}|]/g;

/** Finds a keyword as it stands, in capitals or small letters. */
export const keywordPattern = (keyword: string) =>
  new RegExp(keyword.replace(PATTERN_CHARACTERS, '\\$&'), 'i');
