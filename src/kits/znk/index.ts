export { ZNKImage } from '@/platform/ZNKImage';
export {
  type CalendarColorConfig,
  type CalendarDayConfig,
  ColorConfigProvider,
  DateConfigProvider,
  DateProvider,
  EndDateProvider,
  HolidayConfigProvider,
  LocaleProvider,
  SetDateProvider,
  SizeProvider,
  TodayProvider,
  useColorConfig,
  useDate,
  useDateConfigWithYearMonth,
  useEndDate,
  useHolidayConfig,
  useHolidayConfigWithYearMonth,
  useLocale,
  useSetDate,
  useSize,
  useToday,
} from './calendars/v2/calendarV2Contexts';
export { ZNKCalendarV2 } from './calendars/v2/ZNKCalendarV2';
export { ZNKCalendar } from './calendars/ZNKCalendar';
export { ZNKDateCell } from './calendars/ZNKDateCell';
export { ZNKHolidayList } from './calendars/ZNKHolidayList';
export { ZNKBreadCrumb } from './controls/breadCrumb/ZNKBreadCrumb';
export { ZNKSlider } from './controls/slider/ZNKSlider';
export { withSnackbar } from './controls/snackbar/withSnackbar';
export { ZNKContainer } from './controls/snackbar/ZNKContainer';
export { ZNKSnackbar } from './controls/snackbar/ZNKSnackbar';
export { ZNKSnackbarContainer } from './controls/snackbar/ZNKSnackbarContainer';
export { ZNKTabBar } from './controls/tabBar/ZNKTabBar';
export { ZNKBadge } from './controls/ZNKBadge';
export { ZNKButton } from './controls/ZNKButton';
export { ZNKCardView } from './controls/ZNKCardView';
export { ZNKCarousel } from './controls/ZNKCarousel';
export { ZNKCheckbox } from './controls/ZNKCheckbox';
export { ZNKCheckboxGroup } from './controls/ZNKCheckboxGroup';
export { ZNKComboBox } from './controls/ZNKComboBox';
export { ZNKDropdown } from './controls/ZNKDropdown';
export { ZNKFileUpload } from './controls/ZNKFileUpload';
export { ZNKHtmlText } from './controls/ZNKHtmlText';
export { ZNKInputField } from './controls/ZNKInputField';
export { ZNKLineDivider } from './controls/ZNKLineDivider';
export { ZNKList } from './controls/ZNKList';
export { ZNKLoadingIndicator } from './controls/ZNKLoadingIndicator';
export { ZNKNewIndicator } from './controls/ZNKNewIndicator';
export { ZNKProgressBar } from './controls/ZNKProgressBar';
export { ZNKRadioButton } from './controls/ZNKRadioButton';
export { ZNKRadioButtonGroup } from './controls/ZNKRadioButtonGroup';
export { ZNKStepper } from './controls/ZNKStepper';
export { ZNKSwitch } from './controls/ZNKSwitch';
export { ZNKText } from './controls/ZNKText';
export { ZNKTouchableWrapper } from './controls/ZNKTouchableWrapper';
export { ZNKCellItem } from './overlays/ZNKCellItem';
export { ZNKCollapsible } from './overlays/ZNKCollapsible';
export { ZNKDatePicker } from './overlays/ZNKDatePicker';
export { ZNKDrillDown } from './overlays/ZNKDrillDown';
export { ZNKInfoBox } from './overlays/ZNKInfoBox';
export { ZNKModal } from './overlays/ZNKModal';
export { ZNKNavBar } from './overlays/ZNKNavBar';
export { ZNKPopup } from './overlays/ZNKPopup';
export { ZNKTextInputHeader } from './overlays/ZNKTextInputHeader';
export { ZNKTimePicker } from './overlays/ZNKTimePicker';
export { ZNKTimer } from './overlays/ZNKTimer';
export { ZNKTooltip } from './overlays/ZNKTooltip';
export { ZNKTray } from './overlays/ZNKTray';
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
