import { backendHosts } from '@/platform/requests/backendHosts';
import { AppServiceBase } from '@/shared/services/AppServiceBase';
import { serviceAddress } from '@/shared/services/serviceAddress';

class MessagingService extends AppServiceBase {
  getProductionUrl() {
    return serviceAddress(backendHosts.messaging.production);
  }

  getStagingUrl() {
    return serviceAddress(backendHosts.messaging.staging);
  }
}

/** The backend of the chats between customers and customer service. */
export const messagingService = new MessagingService('messagingService');
