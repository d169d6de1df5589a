import { AppServiceBase } from '@/shared/services/AppServiceBase';
import { requestTo } from '@/shared/services/requestTo';

class HelpCenterService extends AppServiceBase {
  getDomainName() {
    return 'cx';
  }
}

/** The backend of help center, contact us, calls and chats. */
export const helpCenterService = new HelpCenterService('helpCenterService');

/** Describes a request of which only the answer's body is read. */
export const helpCenterRequest = requestTo(helpCenterService);
