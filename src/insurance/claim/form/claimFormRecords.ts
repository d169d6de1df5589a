import type { InsuredBenefit } from '@/insurance/claim/read/claimRecords';
import type { ReusableComponent } from '@/insurance/product-form/ReusableComponent';
import type { ReusableComponentAnswer } from '@/insurance/product-form/ReusableComponentAnswer';

export interface ClaimFormSection {
  id?: string;
  /** "SINGLE" holds one item, "MULTIPLE" up to `count`. Any other section isn't asked. */
  formType?: string;
  /** Names the section. */
  sectionType: string;
  title?: string;
  subtitle?: string;
  components?: ReusableComponent[];
  /** What an empty item is called. */
  fillInText?: string;
  /** The question whose answer a filled item is called by. */
  sectionTitleKey?: string;
  sectionTitle?: string;
  icon?: string;
  count?: number;
  addButtonLabel?: string;
}

export interface ClaimFormPage {
  benefitName?: string;
  benefitIcon?: string;
  benefitDescription?: string;
  claimForms?: ClaimFormSection[];
  tncTitle?: string;
  tncDescription?: string;
  tncLink?: string;
}

export interface ClaimFormAnswers {
  sectionType: string;
  /** One for each item. */
  formAnswers: { answers?: ReusableComponentAnswer[] }[];
}

export interface ClaimFormSubmission extends InsuredBenefit {
  claimFormAnswers: ClaimFormAnswers[];
}

export interface ClaimFormResult {
  status?: string;
  /** Names the claim until it is submitted. */
  specId?: string;
  message?: string;
}
