/** The answer of a backend; `data` is the parsed body. */
export interface ServiceResponse<Body = unknown> {
  data: Body;
  status?: number;
}

/**
 * The rejection of a request. Without a `response` no answer arrived: there was no connection, or it
 * took too long.
 */
export interface ServiceError {
  response?: {
    status: number;
    data?: Record<string, unknown>;
    /** What the host's authorisation step answered to a 403, empty when the body asked for none. */
    authorizationResult?: string;
  };
  code?: string;
  message?: string;
}
