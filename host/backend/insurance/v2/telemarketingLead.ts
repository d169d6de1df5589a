/*
 * Answers whether a lead is accepted. Only the customer refused-lead gets ERROR with a message.
 */
import { sample } from '@host/sample';

interface TelemarketingLead {
  answer: { status: string; message?: string };
}

export default sample<TelemarketingLead>(({ customer }) =>
  customer === 'refused-lead'
    ? { status: 'ERROR', message: 'An agent is calling you already. Please wait for the call.' }
    : { status: 'SUCCESS' },
);
