import { useRef } from 'react';
import {
  type ProductFormRequest,
  submitFormData,
} from '@/insurance/product-form/productFormActions';
import type { ReusableComponentAnswer } from '@/insurance/product-form/ReusableComponentAnswer';
import type { ReusableComponentFormHandle } from '@/insurance/product-form/ReusableComponentForm';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { SubmitFormResult } from '@/insurance/shared/submitForm';
import { useSearchSubmit } from '@/insurance/shared/useSearchSubmit';
import { telemarketingTrackLead } from '@/insurance/telemarketing/telemarketingActions';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { demandContent } from '@/shared/queries/noContent';

interface ProductFormOptions {
  product: Product;
  /** Opens the plans. */
  onAccepted: (answer: SubmitFormResult, answers: ReusableComponentAnswer[]) => void;
  /** Takes a refusal that asks for more than words, and returns whether it did. */
  onRefused?: (answer: SubmitFormResult) => boolean;
  /** Told of answers that came to nothing, for want of an answer to them. */
  onFailed?: (answers: ReusableComponentAnswer[]) => void;
  /** What is said then. */
  failure?: TextKey;
}

export type Product = Pick<ProductFormRequest, 'productType'> & Partial<ProductFormRequest>;

/** What the form of a product is asked for with, and also sent. */
export const getFormRequest = (product: Product): ProductFormRequest => ({
  productSubType: '',
  currency: UserProviderModule.getCurrency(),
  ...product,
});

/** For a call that is neither taken nor refused: the form stays, and nothing is said. */
const UNDECIDED: SubmitFormResult = {};

/**
 * Sends the answers of a `ProductForm` and, where the customer asks for a call, also what that needs to know: the plans
 * open when both are taken.
 */
export function useProductForm({
  product,
  onAccepted,
  onRefused,
  onFailed,
  failure = 'ins_general_error',
}: ProductFormOptions) {
  const form = useRef<ReusableComponentFormHandle>(null);
  const call = useRef<ReusableComponentFormHandle>(null);
  const sendForm = useInsuranceRequest(submitFormData);
  const sendCall = useInsuranceRequest(telemarketingTrackLead);

  const askForCall = async (answers?: ReusableComponentAnswer[]) =>
    answers && (await sendCall({ ...getFormRequest(product), productSubType: '', answers }));

  const { submit, isSubmitting } = useSearchSubmit({
    readSearch: () => {
      // Both are checked, so that both show their errors.
      const isCallReady = call.current?.validate() ?? true;
      if (!form.current?.validate() || !isCallReady) return undefined;
      return { answers: form.current.getValue(), callAnswers: call.current?.getValue() };
    },
    send: async ({ answers, callAnswers }): Promise<SubmitFormResult> => {
      try {
        const [answer, lead] = await Promise.all([
          sendForm({
            ...getFormRequest(product),
            answers,
            insurancePlanPaymentOptionId: null,
          }),
          askForCall(callAnswers),
        ]);
        if (answer.status !== 'VALID' || !callAnswers) return answer;
        const { status, message } = demandContent(lead);
        if (status === 'SUCCESS') return answer;
        return status === 'ERROR' ? { errorMessage: message } : UNDECIDED;
      } catch {
        onFailed?.(answers);
        return { errorMessage: getText(failure), userCanSubmit: true };
      }
    },
    onAccepted: (answer, { answers }) => onAccepted(answer, answers),
    onRefused: (answer) => answer === UNDECIDED || (onRefused?.(answer) ?? false),
  });
  return {
    form,
    /** Takes the questions of a call, or nothing once none is asked for any more. */
    setCall(questions: ReusableComponentFormHandle | null) {
      call.current = questions;
    },
    submit,
    isSubmitting,
  };
}
