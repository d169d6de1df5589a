import { useEffect } from 'react';
import { listenForOutcomes, RequestError } from '@/platform/requests/sendRequest';
import type { AppendLog } from '@/user/explore/root/LogProvider';

/** Notes what the backend answers while the screen is open. Of a request only its address: the rest tells who asks. */
export function useRequestLog(appendLog: AppendLog): void {
  useEffect(
    () =>
      listenForOutcomes((url, outcome) => {
        if (!(outcome instanceof RequestError)) return appendLog(url, { ...outcome }, 'fetching');
        const { message, code, response } = outcome;
        appendLog('Fetch Error', { message, code, ...response }, 'error');
      }),
    [appendLog],
  );
}
