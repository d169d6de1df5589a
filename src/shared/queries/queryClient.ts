import { QueryClient } from '@tanstack/react-query';
import { UserProviderModule } from '@/platform/UserProviderModule';
import type { ServiceError } from '@/shared/services/ServiceError';

/** Asking again helps against a weak connection, but not against an answer that refuses. */
export const isWorthAnotherTry = (failureCount: number, error: ServiceError) =>
  failureCount === 0 && !(error.response && error.response.status < 500);

/** The answers of the backend, shared by every customer-service root that opens while the app runs. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      // A request that waits for the network would leave its page loading; a failed one says why.
      networkMode: 'always',
      refetchOnWindowFocus: false,
      // The parts of a page come moments after one another, and one answer serves them all.
      staleTime: 5000,
      retry: isWorthAnotherTry,
    },
    mutations: { networkMode: 'always' },
  },
});

let customer: string | null = null;

/** Forgets what the backend told of one customer when another is here, or none. */
export async function keepToOneCustomer(): Promise<void> {
  const previous = customer;
  customer = await readProfileId();
  if (previous === null || customer === previous) return;
  queryClient.removeQueries({ type: 'inactive' });
  queryClient.resetQueries();
}

/** Nothing while nobody is logged in. */
async function readProfileId(): Promise<string | null> {
  try {
    return await UserProviderModule.getUserProfileIdAsync();
  } catch {
    return null;
  }
}
