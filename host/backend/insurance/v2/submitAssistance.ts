/*
 * Answers whether a request for assistance is accepted. Only the customer refused-form gets
 * INVALID with a message; the request isn't read.
 */
import { sample } from '@host/sample';
import type { AssistanceRequest } from '@/insurance/auto/autoFormActions';

interface SubmitAssistance {
  data: AssistanceRequest;
  answer: { status: string; errorMessage?: string };
}

export default sample<SubmitAssistance>(({ customer }) =>
  customer === 'refused-form'
    ? { status: 'INVALID', errorMessage: 'All our agents are booked at that time.' }
    : { status: 'VALID' },
);
