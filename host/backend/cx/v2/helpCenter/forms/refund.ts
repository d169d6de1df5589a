/*
 * Judges a refund form by its booking ID alone: exactly ten digits, sent as a number or a text,
 * succeed, and anything else gets FAILED with a message.
 */
import { sample } from '@host/sample';
import type { FormSubmission, SubmittedForm } from '@/cx/helpCenter/article/articleActions';

interface RefundForm {
  data: SubmittedForm;
  answer: FormSubmission;
}

/** Booking IDs have ten digits. */
export default sample<RefundForm>(({ data }) =>
  /^\d{10}$/.test(String(data.formObject.refund.bookingId))
    ? { submitStatus: 'SUCCESS' }
    : { submitStatus: 'FAILED', message: 'We don’t know this booking ID. It has ten digits.' },
);
