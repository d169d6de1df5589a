import { appResources } from '@/kits/znk/theme/appResources';

/** How every box looks by which a customer agrees to terms. */
export const consentBox = {
  testID: 'ins_booking_add_on_checkbox',
  labelStyle: { ...appResources.typography.uiSmall, color: appResources.color.uiDarkPrimary },
  style: { padding: 0 },
};

/** How links and important words stand out in terms. */
export const termsStyles = {
  p: { ...appResources.typography.uiSmall, color: appResources.color.uiDarkPrimary },
  b: { ...appResources.typography.weightMedium, color: appResources.color.uiBlueDark },
};
