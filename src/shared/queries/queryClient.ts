import { QueryClient } from '@tanstack/react-query';
import { UserProviderModule } from '@/platform/UserProviderModule';
import type { ServiceError } from '@/shared/services/ServiceError';

/** Asking again helps against a weak connection, but not against an answer that refuses. */
export const isWorthAnotherTry = (failureCount: number, error: ServiceError) =>
  failureCount === 0 && !(error.response && error.response.status < 500);

/**
 * A cache of the backend's answers. Each feature creates one where its code loads, so that all its roots
 * share the answers while the app runs, and gives it to `QueryClientProvider` and `keepToOneCustomer`.
 */
export const createQueryClient = () =>
  new QueryClient({
    defaultOptions: {
      queries: {
        // A request that waits for the network would leave its page loading; a failed one says why.
        networkMode: 'always',
        // A page that is asked for anew would take from a form what was typed into it.
        refetchOnWindowFocus: false,
        // The parts of a page come moments after one another, and one answer serves them all.
        staleTime: 5000,
        // What a page shows until it is answered is no answer.
        initialDataUpdatedAt: 0,
        retry: isWorthAnotherTry,
      },
      mutations: { networkMode: 'always' },
    },
  });

/** The answers that customer service shares. */
export const queryClient = createQueryClient();

const customers = new WeakMap<QueryClient, string | null>();

/**
 * Forgets what the backend told of one customer when another is here, or none. To be called when a root
 * opens and when the app comes to the front.
 */
export async function keepToOneCustomer(client = queryClient): Promise<void> {
  const customer = await readProfileId();
  const previous = customers.get(client) ?? null;
  customers.set(client, customer);
  if (previous === null || customer === previous) return;
  client.removeQueries({ type: 'inactive' });
  client.resetQueries();
}

/** Nothing while nobody is logged in. */
async function readProfileId(): Promise<string | null> {
  try {
    return await UserProviderModule.getUserProfileIdAsync();
  } catch {
    return null;
  }
}
