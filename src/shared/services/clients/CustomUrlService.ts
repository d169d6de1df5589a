import type { RequestArguments } from '@/platform/requests/BaseZNKService';
import { httpsHostOf } from '@/platform/requests/httpsHostOf';
import { isOurAddress } from '@/platform/requests/isOurAddress';
import type { RequestAnswer } from '@/platform/requests/sendRequest';
import { AppServiceBase } from '../AppServiceBase';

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
    const [, address] = request;
    if (!httpsHostOf(address)) throw new Error('Only a plain https address can be asked.');
    return isOurAddress(address) ? super.fetch(...request) : outsideService.fetch(...request);
  }
}
