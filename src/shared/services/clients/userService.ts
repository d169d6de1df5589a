import { backendHosts } from '@/platform/requests/backendHosts';
import { AppServiceBase } from '../AppServiceBase';

class UserService extends AppServiceBase {
  getDomainName() {
    return 'user';
  }

  /** This host alone takes no locale, and only in production. */
  getProductionUrl() {
    return `https://${backendHosts.user.production}`;
  }
}

export const userService = new UserService('userService');
