import type { QueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { listenForLogins } from '@/platform/listenForLogins';
import { useRootPlace } from '@/platform/OpenRoot';
import { keepToOneCustomer } from '@/shared/queries/queryClient';

/**
 * Keeps a query cache, which outlives the roots that use it, to what concerns the customer of the moment. False
 * until that is certain for the first time: before, a page could show the bookings of somebody else.
 */
export function useOneCustomer(queryClient: QueryClient): boolean {
  const [isCertain, setIsCertain] = useState(false);
  const { listenForReturn } = useRootPlace();

  useEffect(() => {
    const keep = () => keepToOneCustomer(queryClient);
    keep().then(() => setIsCertain(true));
    // Another customer may have logged in wherever the user comes back from.
    const subscription = AppState.addEventListener('change', (appState) => {
      if (appState === 'active') keep();
    });
    const stopListeningForReturn = listenForReturn(keep);
    // On an iPhone the application's own pages cover a root without sending the app away.
    const stopListeningForLogins = listenForLogins(keep);
    return () => {
      subscription.remove();
      stopListeningForReturn();
      stopListeningForLogins();
    };
  }, [queryClient, listenForReturn]);

  return isCertain;
}
