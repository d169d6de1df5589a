export { ZNKImage } from '@/platform/ZNKImage';
export { withSnackbar } from './controls/snackbar/withSnackbar';
export { ZNKContainer } from './controls/snackbar/ZNKContainer';
export { ZNKSnackbar } from './controls/snackbar/ZNKSnackbar';
export { ZNKSnackbarContainer } from './controls/snackbar/ZNKSnackbarContainer';
export { ZNKButton } from './controls/ZNKButton';
export { ZNKCardView } from './controls/ZNKCardView';
export { ZNKCheckbox } from './controls/ZNKCheckbox';
export { ZNKCheckboxGroup } from './controls/ZNKCheckboxGroup';
export { ZNKHtmlText } from './controls/ZNKHtmlText';
export { ZNKLoadingIndicator } from './controls/ZNKLoadingIndicator';
export { ZNKText } from './controls/ZNKText';
export { ZNKTouchableWrapper } from './controls/ZNKTouchableWrapper';
export { ZNKModal } from './overlays/ZNKModal';
export { ZNKPopup } from './overlays/ZNKPopup';
export { flipOnRTL } from './support/flipOnRTL';
export { resizeImage } from './support/resizeImage';
export {
  SmartKeyConsumer,
  SmartKeyProvider,
  type WithSmartKeyProps,
  withSmartKey,
} from './support/smartKeys';
export { createStyles } from './theme/createStyles';
export { R } from './theme/R';
export {
  ThemeConsumer,
  ThemeContext,
  ThemeProvider,
  useTheme,
  type WithThemeProps,
  withTheme,
} from './theme/ThemeContext';
export {
  type ThemeAPI,
  ThemeAPIContext,
  type ThemeConfig,
  ThemeManager,
  withThemeAPI,
} from './theme/ThemeManager';
export { ThemeDark, ThemeDefault } from './theme/themeColorSets';
