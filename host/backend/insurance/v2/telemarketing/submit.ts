/*
 * Answers a request for a call by an agent. On success it brings the texts of the confirmation and
 * the number and hours of the provider, otherwise only an error.
 */
import { sample } from '@host/sample';
import type { TelemarketingSubmissionResponse } from '@/insurance/telemarketing/telemarketingLead';

interface Submit {
  answer: TelemarketingSubmissionResponse;
}

/**
 * The same customer is refused in telemarketingLead.ts, but there the message stands beside the
 * status and not inside error.
 */
export default sample<Submit>(({ customer }) =>
  customer === 'refused-lead'
    ? {
        status: 'ERROR',
        error: { errorMessage: 'An agent is calling you already. Please wait for the call.' },
      }
    : {
        status: 'SUCCESS',
        successInfo: {
          title: 'We Will Call You Soon',
          image: '/host/pictures/products/insurance.svg',
          notifMessage: 'Your request has reached an agent of FWD.',
          notifDescription: 'Please keep your phone at hand, also for numbers that you don’t know.',
        },
        providerDetail: {
          contactNumber: '1500 391',
          commitmentContact: 'Monday to Friday, 09:00 to 17:00',
        },
      },
);
