import type { ReturnedRecords } from '@/platform/requests/BaseZNKService';
import type { AppDispatch } from '@/shared/store/createAppStore';

/** A request as an action of the store: `dispatch(fetchPlans(body))` resolves with the answer's body. */
export type StoreRequest<Body, Answer> = (body: Body) => (dispatch: AppDispatch) => Promise<Answer>;

/**
 * Describes a request to one of the services that the store's middleware knows, by its name there. `returned` names
 * the records of the answer that go back to the backend later: there null stays null.
 */
export const storeRequest =
  <Body, Answer>(
    type: string,
    path: string,
    client: string,
    returned?: ReturnedRecords,
  ): StoreRequest<Body, Answer> =>
  (body) =>
  async (dispatch) => {
    const { result } = await dispatch({
      type,
      fetch: (services) =>
        services[client].fetch<Answer>(
          'POST',
          path,
          body as object | undefined,
          undefined,
          undefined,
          returned,
        ),
    });
    return result.data;
  };
