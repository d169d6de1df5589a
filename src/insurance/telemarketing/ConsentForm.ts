import type { ReusableComponent } from '@/insurance/product-form/ReusableComponent';

/** What a search form asks of those who agree to be called. */
export interface ConsentForm {
  components?: ReusableComponent[];
  /** The terms, which a link opens. The detail is simple HTML. */
  consentFormTnC?: { buttonLabel?: string; title?: string; detail?: string };
}
