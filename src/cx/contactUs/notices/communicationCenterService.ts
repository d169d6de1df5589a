import { FETCH_METHOD, GET_COMMUNICATION_ARTICLE_LIST } from '@/cx/shared/cxConstants';
import { AppServiceBase } from '@/shared/services/AppServiceBase';

/** A notice on disrupted flights. */
export interface CommunicationArticle {
  articleId: string | number;
  articleTitle: string;
  articleDescription: string;
  bannerTitle: string;
  /** As the customer reads it. */
  lastUpdateAt: string;
  /** What every banner says below its title; the backend doesn't send it. */
  bannerDescription?: string;
}

interface CommunicationListRequest {
  sortId: 'lastUpdateAt.desc';
}

class CommunicationCenterService extends AppServiceBase {
  getDomainName() {
    return 'tdm';
  }
}

/** The backend that tells customers of flight disruptions. */
export const communicationCenterService = new CommunicationCenterService(
  'communicationCenterService',
);

export const actionFetchCommunicationArticleList = (request: CommunicationListRequest) =>
  communicationCenterService.fetch<{ articleList?: Partial<CommunicationArticle>[] }>(
    FETCH_METHOD,
    GET_COMMUNICATION_ARTICLE_LIST,
    request,
  );
