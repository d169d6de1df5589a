import { backendHosts } from '@/platform/requests/backendHosts';
import { AppServiceBase } from '@/shared/services/AppServiceBase';
import { serviceAddress } from '@/shared/services/serviceAddress';

class UserCampaignService extends AppServiceBase {
  getDomainName() {
    return 'user_campaign';
  }

  getProductionUrl() {
    return serviceAddress(backendHosts.user_campaign.production);
  }
}

/** The backend that knows a customer's priority tier. */
export const userCampaignService = new UserCampaignService('userCampaignService');
