import axios, { type AxiosError } from 'axios';
import { useEffect } from 'react';
import type { AppendLog } from '@/user/explore/root/LogProvider';

/** Notes what the backend answers while the screen is open. Of a request only its address: the rest tells who asks. */
export function useRequestLog(appendLog: AppendLog): void {
  useEffect(() => {
    const { response: answers } = axios.interceptors;
    const observer = answers.use(
      (answer) => {
        const { config, status, data } = answer;
        appendLog(config.url ?? '', { status, data }, 'fetching');
        return answer;
      },
      (error: AxiosError) => {
        const { message, code, response } = error;
        appendLog(
          'Fetch Error',
          { message, code, status: response?.status, data: response?.data },
          'error',
        );
        return Promise.reject(error);
      },
    );
    return () => answers.eject(observer);
  }, [appendLog]);
}
