import { insuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { InvoiceRendering, ReviewData } from './reviewRecords';

export const fetchReview = insuranceRequest<{ agentBookingId?: string }, ReviewData>(
  'FETCH_REVIEW',
  '/v2/review',
);

export const fetchInvoiceRendering = insuranceRequest<
  { invoiceId?: string; auth?: string },
  InvoiceRendering
>('FETCH_INVOICE_RENDERING', '/v2/payment/invoiceRendering', {
  client: 'paymentService',
});
