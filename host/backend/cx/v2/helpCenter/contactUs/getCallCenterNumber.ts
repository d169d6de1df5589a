import { sample } from '@host/sample';
import type { CallCenterNumberRequest } from '@/cx/contactUs/data/contactUsData';

interface CallCenterNumber {
  data: CallCenterNumberRequest;
  answer: { phoneNumber?: string };
}

/** Behind the comma the phone dials the language that the customer would otherwise choose. */
export default sample<CallCenterNumber>(({ data }) => ({
  phoneNumber: `${data.selectedPhoneNumber.replaceAll(' ', '')},${data.selectedLanguage === 'en' ? 2 : 1}`,
}));
