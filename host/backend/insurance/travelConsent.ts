import type { ConsentForm } from '@/insurance/telemarketing/ConsentForm';

/** What an agent needs to know before a call. */
export const travelConsent: ConsentForm = {
  components: [
    {
      id: 'name',
      title: 'Full Name',
      fieldType: 'TEXT',
      isMandatory: true,
      isEnabled: true,
      field: { type: 'ALPHABETIC', minChars: 3, maxChars: 60 },
    },
    {
      id: 'phone',
      fieldType: 'PHONENUMBER',
      isMandatory: true,
      isEnabled: true,
      field: { defaultCountryCode: '+62' },
    },
  ],
  consentFormTnC: {
    buttonLabel: 'What you agree to',
    title: 'A Call from Your Insurer',
    detail:
      '<p>An agent may call you about travel insurance within the next two working days.</p><p><b>You can withdraw at any time.</b></p>',
  },
};
