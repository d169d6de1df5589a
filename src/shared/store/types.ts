import type { Middleware, Reducer, UnknownAction } from 'redux';
import type { RequestArguments } from '@/platform/requests/BaseZNKService';
import type { ServiceResponse } from '@/shared/services/ServiceError';

export interface AppStoreOptions {
  /** The root's own slices; a key of a base slice replaces that slice. */
  // biome-ignore lint/suspicious/noExplicitAny: each slice has a state and actions of its own.
  reducers?: Record<string, Reducer<any, any>>;
  middlewares?: Middleware[];
  initialState?: Record<string, unknown>;
  /** Slices to keep on the phone beside the base ones. */
  persistReducerKeys?: string[];
}

/** What a service client offers to the actions of a store. */
interface ServiceClient {
  fetch<Body = unknown>(...request: RequestArguments): Promise<ServiceResponse<Body>>;
}

export type ServiceMap = Record<string, ServiceClient>;

/** A request as a store action: dispatching it runs `fetch` with the clients of the store. */
export interface FetchAction<Body = unknown> extends UnknownAction {
  type: string;
  fetch(services: ServiceMap): Promise<ServiceResponse<Body>>;
}

/** What a dispatched `FetchAction` resolves with. */
export interface FetchResult<Body = unknown> {
  result: ServiceResponse<Body>;
}
