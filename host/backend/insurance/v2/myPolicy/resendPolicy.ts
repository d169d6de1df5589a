/*
 * Refuses to resend the certificate the first time and agrees from then on, so a retry succeeds.
 */
import { sample } from '@host/sample';

interface ResendPolicy {
  answer: { status: string; message?: string };
}

/** The first mail gets lost. */
export default sample<ResendPolicy>(({ times }) =>
  times === 0
    ? { status: 'FAILED', message: 'Your mailbox is full. Please make room, and try again.' }
    : { status: 'SUCCESS', message: 'Your certificate is on its way.' },
);
