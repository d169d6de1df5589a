import type { ViewStyle } from 'react-native';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';

const { color, spacing } = appResources;

/** The height of the bar with the submit button, without what the phone covers of it. */
const SUBMIT_BAR_HEIGHT = 75;

export const getSubmitBarHeight = () => SUBMIT_BAR_HEIGHT + ZNKUtil.getBottomInsetHeight();

/** The white sheet that lies over the lower edge of the survey's picture. */
export const sheetStyle: ViewStyle = {
  flex: 1,
  // Above the keyboard of a small phone the picture gives way to what is typed.
  minHeight: 100,
  marginTop: -spacing.m,
  borderTopLeftRadius: spacing.m,
  borderTopRightRadius: spacing.m,
  backgroundColor: color.uiLightPrimary,
};
