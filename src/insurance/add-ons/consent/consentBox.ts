import { R } from '@/kits/znk';

/** How every box looks by which a customer agrees to terms. */
export const consentBox = {
  testID: 'ins_booking_add_on_checkbox',
  labelStyle: { ...R.typography.uiSmall, color: R.color.uiDarkPrimary },
  style: { padding: 0 },
};

/** How links and important words stand out in terms. */
export const termsStyles = {
  p: { ...R.typography.uiSmall, color: R.color.uiDarkPrimary },
  b: { ...R.typography.weightMedium, color: R.color.uiBlueDark },
};
