import type { QueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { type Customer, findCustomer, watchCustomer } from '@/platform/customer';
import { keepToOneCustomer } from '@/shared/queries/queryClient';

/**
 * Keeps a query cache, which outlives the roots that use it, to what concerns the customer of the moment. False
 * until that is certain for the first time: before, a page could show the bookings of somebody else.
 */
export function useOneCustomer(queryClient: QueryClient): boolean {
  const [isCertain, setIsCertain] = useState(false);
  useEffect(() => {
    const keep = (customer: Customer) => {
      keepToOneCustomer(queryClient, customer);
      setIsCertain(true);
    };
    const stopWatching = watchCustomer(keep);
    findCustomer().then(keep);
    return stopWatching;
  }, [queryClient]);
  return isCertain;
}
