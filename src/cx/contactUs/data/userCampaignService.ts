import { AppServiceBase } from '@/shared/services/AppServiceBase';

class UserCampaignService extends AppServiceBase {
  getDomainName() {
    return 'user_campaign';
  }
}

/** The backend that knows a customer's priority tier. */
export const userCampaignService = new UserCampaignService('userCampaignService');
