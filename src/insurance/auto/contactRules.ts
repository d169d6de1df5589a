import { validators } from '@/form-kit/validators';
import { getText } from '@/localisation/i18nFacade';

const EMAIL = String.raw`^\b[a-zA-Z0-9._%+-]+@([a-zA-Z0-9-]+\.)+[a-zA-Z]{2,6}\b$`;
const PHONE_NUMBER = String.raw`[+]?[+]?[0-9]{1,4}[-\s./0-9]{5,15}$`;

export const emailRule = (email: string) =>
  validators.regex(EMAIL, getText('ins_form_email_error_message'))(email);

/** Takes a number with or without its country code, in groups or not. */
export const phoneNumberRule = (number: string) =>
  validators.regex(PHONE_NUMBER, getText('ins_form_not_correct_phone_number'))(number);
