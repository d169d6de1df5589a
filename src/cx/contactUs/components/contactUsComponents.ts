export { ContactUsPhoneNumberList } from '@/cx/call/ContactUsPhoneNumberList';
export { ContactUsCard } from './ContactUsCard';
export { ContactUsCTA } from './ContactUsCTA';
export { ContactUsError } from './ContactUsError';
export { ContactUsHomepage } from './ContactUsHomepage';
export { ContactUsLinkButton } from './ContactUsLinkButton';
export { ContactUsLinkEntryPoint } from './ContactUsLinkEntryPoint';
export { ContactUsMain } from './ContactUsMain';
