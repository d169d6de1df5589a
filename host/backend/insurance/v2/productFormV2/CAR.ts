/*
 * Extends the shared car form with a latest start date and the consent to a call. Both come after
 * the spread, so they win over fields of the same name in `getAutoForm`.
 */
import { dayAsRecord, sample } from '@host/sample';
import type { AutoProductForm } from '@/insurance/auto/autoFormActions';
import { getAutoForm } from '../../autoForm';

export default sample<{ answer: AutoProductForm }>(() => ({
  ...getAutoForm(15),
  maxPolicyStartDate: dayAsRecord(30),
  consentFormTnC: {
    title: 'Talk to an Advisor',
    buttonLabel: 'What you agree to',
    detail:
      '<p>An advisor of <b>Zidov General Insurance</b> may call you about cover for your car.</p><p>Your name, e-mail address and phone number are used for this call alone. <b>You can withdraw at any time.</b></p>',
  },
}));
