import { demandContent } from '@/shared/queries/noContent';
import { AppServiceBase } from '@/shared/services/AppServiceBase';
import { contentService } from '@/shared/services/clients/contentService';

class FollowService extends AppServiceBase {
  getDomainName() {
    return 'follow';
  }
}

class FlightService extends AppServiceBase {
  getDomainName() {
    return 'discovery_fpr';
  }
}

const services = {
  content: contentService,
  follow: new FollowService('followService'),
  flight: new FlightService('flightService'),
};

interface RequestOptions {
  service?: keyof typeof services;
  /** A refusal comes back as it is, for the words that it has for the traveller. */
  tellsRefusals?: boolean;
}

/**
 * Makes a function that posts to one address and never fails: where there is no answer it gives nothing, and so
 * it does where the answer is no record or says that it is a failure.
 *
 *     const fetchTopics = exploreRequest<TopicsAnswer>('/v2/explore/topics');
 */
export const exploreRequest =
  <Answer extends object, Body extends object = object>(
    path: string,
    { service = 'content', tellsRefusals = false }: RequestOptions = {},
  ) =>
  async (body?: Body): Promise<Answer | undefined> => {
    const client = services[service];
    try {
      const { data } = await client.fetch<Answer & { status?: string }>('POST', path, body);
      return demandContent(data).status === 'ERROR' && !tellsRefusals ? undefined : data;
    } catch (error) {
      client.logger(path, error);
      return undefined;
    }
  };
