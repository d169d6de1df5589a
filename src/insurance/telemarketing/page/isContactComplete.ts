import type { TelemarketingContactDetail } from '@/insurance/telemarketing/telemarketingLead';

/** Whether every detail is there, be it right or wrong. */
export const isContactComplete = ({ name, email, phone }: TelemarketingContactDetail): boolean =>
  Boolean(name && email && phone?.countryCode && phone.phoneNumber);
