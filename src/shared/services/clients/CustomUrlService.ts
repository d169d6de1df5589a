import type { RequestAnswer, RequestArguments } from '@/platform/requests/BaseZNKService';
import { backendHosts } from '@/platform/requests/backendHosts';
import { AppServiceBase } from '../AppServiceBase';

const ourHosts = new Set(
  Object.values(backendHosts).flatMap(({ production, staging }) => [production, staging]),
);

/** Only a port may follow the host: credentials or a backslash could hide another one. */
const HTTPS_ADDRESS = /^https:\/\/([^\s/?#\\@:]+)(?::(\d+))?(?=[/?#]|$)/i;

class WholeAddressService extends AppServiceBase {
  getBaseUrl() {
    return '';
  }
}

/** Never reads the host's session or firewall headers, so it has none to give away. */
class OutsideService extends WholeAddressService {
  async fetch<Body = unknown>(...request: RequestArguments): Promise<RequestAnswer<Body>> {
    return this._validateAndExecuteFetch(this.constructConfig(...request));
  }
}

const outsideService = new OutsideService('outside');

/**
 * Sends to whole addresses, which take the place of the path. They come with the backend's answers, so
 * only our own hosts learn who asks.
 */
export class CustomUrlService extends WholeAddressService {
  async fetch<Body = unknown>(...request: RequestArguments): Promise<RequestAnswer<Body>> {
    const [, host, port = '443'] = HTTPS_ADDRESS.exec(request[1]) ?? [];
    if (!host) throw new Error('Only a plain https address can be asked.');
    const isOurs = port === '443' && ourHosts.has(host.toLowerCase());
    return isOurs ? super.fetch(...request) : outsideService.fetch(...request);
  }
}
