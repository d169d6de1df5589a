import { AppServiceBase } from '../AppServiceBase';
import { requestTo } from '../requestTo';

class ContentService extends AppServiceBase {
  getDomainName() {
    return 'content';
  }
}

export const contentService = new ContentService('contentService');

export const contentRequest = requestTo(contentService);
