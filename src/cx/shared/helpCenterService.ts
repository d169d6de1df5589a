import { AppServiceBase } from '@/shared/services/AppServiceBase';

class HelpCenterService extends AppServiceBase {
  getDomainName() {
    return 'cx';
  }
}

/** The backend of help center, contact us, calls and chats. */
export const helpCenterService = new HelpCenterService('helpCenterService');
