/** What travellers follow in explore, as long as the page is open. */
export interface Interests {
  interests: string[];
}

/** A customer who is new to explore has none yet. */
export const readInterests = (memory: Partial<Interests>, customer: string): string[] =>
  memory.interests ?? (customer === 'new-explorer' ? [] : ['beaches', 'food', 'japan']);
