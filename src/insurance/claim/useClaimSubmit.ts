import { useState } from 'react';
import { type InsuranceRequest, useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { tellAtBottom } from '@/insurance/shared/tellReason';
import { getText } from '@/localisation/i18nFacade';
import { safeAwait } from '@/platform/safeAwait';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import type { CompatNavigation } from '@/shared/navigation/types';
import { getRefusalText } from '@/shared/services/getRefusalText';

/**
 * Sends what a page holds, one press at a time, and none while the next page comes. `onAccepted` is also called when
 * the page was left meanwhile, and is told so; what went wrong is told only on the page.
 */
export function useClaimSubmit<Body, Answer extends { status?: string }>(
  request: InsuranceRequest<Body, Answer>,
  navigation: CompatNavigation,
  onAccepted: (answer: Answer, isInFront: boolean) => void,
) {
  const send = useInsuranceRequest(request);
  const [isSending, setIsSending] = useState(false);

  const submit = useOneAtATime(async (body: Body) => {
    if (!navigation.isFocused()) return;
    setIsSending(true);
    const [answer, failure] = await safeAwait(send(body));
    setIsSending(false);
    const isInFront = navigation.isFocused();
    if (answer?.status === 'SUCCESS') onAccepted(answer, isInFront);
    else if (isInFront)
      tellAtBottom(
        failure ? getText('ins_general_error') : getRefusalText(answer, 'ins_general_error'),
      );
  });

  return { submit, isSending };
}
