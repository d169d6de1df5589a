const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };

/** Text from outside, so that it can stand in markup and is read as it is. */
export const escapeMarkup = (text: string): string =>
  text.replace(/[&<>]/g, (character) => ENTITIES[character]);
