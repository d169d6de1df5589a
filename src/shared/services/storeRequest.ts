import type { AppDispatch } from '@/shared/store/createAppStore';

/** A request as an action of the store: `dispatch(fetchPlans(body))` resolves with the answer's body. */
export type StoreRequest<Body, Answer> = (body: Body) => (dispatch: AppDispatch) => Promise<Answer>;

/** Describes a request to one of the services that the store's middleware knows, by its name there. */
export const storeRequest =
  <Body, Answer>(type: string, path: string, client: string): StoreRequest<Body, Answer> =>
  (body) =>
  async (dispatch) => {
    const { result } = await dispatch({
      type,
      fetch: (services) => services[client].fetch<Answer>('POST', path, body as object | undefined),
    });
    return result.data;
  };
