import { QueryClient } from '@tanstack/react-query';
import { UserProviderModule } from '@/platform/UserProviderModule';
import type { ServiceError } from '@/shared/services/ServiceError';

/** Asking again helps against a weak connection, but not against an answer that refuses. */
const isWorthAnotherTry = (failureCount: number, error: ServiceError) =>
  failureCount === 0 && !(error.response && error.response.status < 500);

/** The answers of the backend, shared by every customer-service root that opens while the app runs. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      // A request that waits for the network would leave its page loading; a failed one says why.
      networkMode: 'always',
      refetchOnWindowFocus: false,
      retry: isWorthAnotherTry,
    },
    mutations: { networkMode: 'always' },
  },
});

let customer: string | null | undefined;

/** Forgets the answers that another customer was given. */
export async function keepToOneCustomer(): Promise<void> {
  const current = await readProfileId();
  if (customer !== undefined && current !== customer) {
    queryClient.removeQueries({ type: 'inactive' });
    queryClient.resetQueries();
  }
  customer = current;
}

/** Nothing while nobody is logged in. */
async function readProfileId(): Promise<string | null> {
  try {
    return await UserProviderModule.getUserProfileIdAsync();
  } catch {
    return null;
  }
}
