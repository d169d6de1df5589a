import type { ContactInfoType } from '@/insurance/shared/insuranceConstants';
import type { InsurancePlanContactInfo } from '@/insurance/shared/insurancePlanDetail';
import { ZNKSnackbarContainer } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { copyToClipboard } from '@/platform/clipboard';
import { linkingUtils } from '@/shared/links/linkingUtils';

const openers: Record<ContactInfoType, (info: string) => void> = {
  EMAIL: (to) => linkingUtils.openEmail({ to }),
  PHONE: linkingUtils.openTelephone,
  WHATSAPP: (phoneNumber) => linkingUtils.openWhatsApp({ phoneNumber }),
  Website: linkingUtils.openWebsiteUrl,
};

/** What the phone does with a contact of this type, if it knows one. */
export const findContactOpener = (type = '') =>
  Object.hasOwn(openers, type) ? openers[type as ContactInfoType] : undefined;

const copy = (info: string) =>
  copyToClipboard(info, () =>
    ZNKSnackbarContainer.show({
      message: getText('ins_copy_to_clipboard'),
      variant: 'POSITIVE',
      position: 'bottom',
      duration: 3000,
    }),
  );

/** What a press on a contact does: write, call, chat, browse, or copy what no app is known for. */
export const openContact =
  ({ type, info = '' }: InsurancePlanContactInfo) =>
  () =>
    (findContactOpener(type) ?? copy)(info);
