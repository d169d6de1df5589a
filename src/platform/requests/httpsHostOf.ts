/** Only a port may follow the host: credentials or a backslash could hide another one. */
const HTTPS_ADDRESS = /^https:\/\/([^\s/?#\\@:]+)(?::(\d+))?(?=[/?#]|$)/i;

/** The host that an address leads to, with its port unless that is 443. Only a plain https address has one. */
export function httpsHostOf(address: string): string | undefined {
  const [, host, port = '443'] = HTTPS_ADDRESS.exec(address) ?? [];
  return port === '443' ? host?.toLowerCase() : `${host}:${port}`;
}
