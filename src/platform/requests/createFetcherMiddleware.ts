import type { Middleware, MiddlewareAPI } from 'redux';

/** Each factory makes the client that a store's actions find under its name, which it is given. */
type ServiceFactories = Record<string, (serviceName: string) => object>;

interface FetcherAction {
  fetch(services: Record<string, object>): Promise<unknown>;
}

const isFetcherAction = (action: unknown): action is FetcherAction =>
  typeof (action as Partial<FetcherAction>).fetch === 'function';

/** Redux hands every middleware of a store the same object, which so stands for the store. */
const servicesOfStore = new WeakMap<MiddlewareAPI, Record<string, object>>();

/**
 * A middleware that runs the `fetch` of an action with service clients. Several of them in one store
 * share their clients: the first runs the action, and a later one's client wins where names repeat.
 */
export function createFetcherMiddleware(factories: ServiceFactories): Middleware {
  return (store) => {
    const services = servicesOfStore.get(store) ?? {};
    servicesOfStore.set(store, services);
    for (const [name, create] of Object.entries(factories)) {
      let client: object | undefined;
      Object.defineProperty(services, name, {
        // Made when it is first asked: a root's first screen needs few of them, or none.
        get: () => {
          client ??= create(name);
          return client;
        },
        enumerable: true,
        configurable: true,
      });
    }

    const run = async (action: FetcherAction) => ({ result: await action.fetch(services) });
    return (next) => (action) => (isFetcherAction(action) ? run(action) : next(action));
  };
}
