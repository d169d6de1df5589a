/*
 * Answers with what is needed to ask for a call by an agent: the provider, the contact details,
 * the ways to be reached and the text of consent. The customer changes two fields only: short-name
 * gets a name of one word, and no-phone-number keeps the country code but has no number. Of the
 * two ways, the phone call is selected beforehand.
 */
import { sample } from '@host/sample';
import type { TelemarketingFormData } from '@/insurance/telemarketing/page/telemarketingPageActions';

/**
 * Nothing of the request is read, so only the answer is typed.
 */
interface LoadForm {
  answer: TelemarketingFormData;
}

/** The new customer has left no phone number yet. */
export default sample<LoadForm>(({ customer }) => ({
  providerDetail: {
    title: 'FWD Insurance',
    logo: '/host/pictures/products/insurance.svg',
    info: 'An agent of FWD explains what the plans cover, and which of them suits you.',
    labelLink: 'Learn more about FWD',
    link: 'quorvanta://insurance/health',
    commitmentContact: 'You are called within one working day, between 09:00 and 17:00.',
  },
  contactDetail: {
    name: customer === 'short-name' ? 'Ayu' : 'Ayu Lestari',
    email: 'ayu.lestari@example.com',
    phone: {
      countryCode: '+62',
      phoneNumber: customer === 'no-phone-number' ? undefined : '81234567890',
    },
  },
  contactPreference: {
    title: 'How shall we reach you?',
    description: 'We only write where you agree to it.',
    contactOptions: [
      { key: 'PHONE', label: 'Phone call', selected: true },
      { key: 'WHATSAPP', label: 'WhatsApp' },
    ],
  },
  consentText:
    'I agree that FWD contacts me about this product, as its <a href="quorvanta://insurance">privacy notice</a> describes.',
}));
