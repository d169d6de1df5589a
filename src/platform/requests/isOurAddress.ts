import { backendHosts } from './backendHosts';
import { httpsHostOf } from './httpsHostOf';

const ourHosts = new Set<string | undefined>(
  Object.values(backendHosts).flatMap(({ production, staging }) => [production, staging]),
);

/** Whether an address that came with an answer leads to our own backend. Only there may a request say who asks. */
export const isOurAddress = (address: string): boolean => ourHosts.has(httpsHostOf(address));
