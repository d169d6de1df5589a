import { backendHosts } from './backendHosts';

const ourHosts = new Set(
  Object.values(backendHosts).flatMap(({ production, staging }) => [production, staging]),
);

/** Only a port may follow the host: credentials or a backslash could hide another one. */
const HTTPS_ADDRESS = /^https:\/\/([^\s/?#\\@:]+)(?::443)?(?=[/?#]|$)/i;

/** Whether an address that came with an answer leads to our own backend. Only there may a request say who asks. */
export function isOurAddress(address: string): boolean {
  const [, host] = HTTPS_ADDRESS.exec(address) ?? [];
  return host !== undefined && ourHosts.has(host.toLowerCase());
}
