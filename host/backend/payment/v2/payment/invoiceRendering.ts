/*
 * Passes the request on to getInvoice, whose result is the whole answer.
 */
import { getInvoice } from '@host/insurance/reviewedBooking';
import { sample } from '@host/sample';
import type { InvoiceRendering } from '@/insurance/pre-issuance/reviewRecords';

export default sample<{ answer: InvoiceRendering }>(getInvoice);
