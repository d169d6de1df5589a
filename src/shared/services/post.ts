import { CustomUrlService } from './clients/CustomUrlService';

const service = new CustomUrlService('post');

/** Posts to a whole address and gives the body of the answer. */
export async function post<Body = unknown>(url: string, body?: object): Promise<Body> {
  const { data } = await service.fetch<Body>('POST', url, body);
  return data;
}
