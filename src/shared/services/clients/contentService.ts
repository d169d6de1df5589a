import { AppServiceBase } from '../AppServiceBase';

class ContentService extends AppServiceBase {
  getDomainName() {
    return 'content';
  }
}

export const contentService = new ContentService('contentService');
