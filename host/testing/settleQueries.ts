import type { QueryClient } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';

/** Waits until every answer has arrived and the screens have drawn it. */
export const settleQueries = (client: QueryClient) =>
  act(async () => {
    const pause = () => new Promise((resolve) => setTimeout(resolve, 5));
    do await pause();
    while (client.isFetching() || client.isMutating());
    await pause();
  });
