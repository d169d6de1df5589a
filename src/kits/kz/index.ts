export { BottomItemTypeList } from './calendar/bottomItems';
export {
  DAY_COLUMNS,
  DateConfigProvider,
  DateProvider,
  EndDateProvider,
  HolidayConfigProvider,
  LegendConfigProvider,
  LocaleProvider,
  SetDateProvider,
  SizeProvider,
  TodayProvider,
  useDate,
  useDateConfig,
  useDateConfigWithYearMonth,
  useEndDate,
  useHolidayConfig,
  useHolidayConfigWithYearMonth,
  useLegendConfig,
  useLegendConfigWithYearMonth,
  useLocale,
  useSetDate,
  useSize,
  useToday,
} from './calendar/calendarContexts';
export { KZCalendar } from './calendar/KZCalendar';
export { KZBadgeCornerRibbon } from './components/KZBadgeCornerRibbon';
export { KZBadgeTag } from './components/KZBadgeTag';
export { KZBottomBar } from './components/KZBottomBar';
export { KZButton } from './components/KZButton';
export { KZButtonGroup } from './components/KZButtonGroup';
export { KZButtonIcon } from './components/KZButtonIcon';
export { KZCallout } from './components/KZCallout';
export { KZCard } from './components/KZCard';
export { KZCheckbox } from './components/KZCheckbox';
export { KZCircularProgress } from './components/KZCircularProgress';
export { KZDivider } from './components/KZDivider';
export { KZDotLoader } from './components/KZDotLoader';
export { KZDropdown } from './components/KZDropdown';
export { KZHtmlText } from './components/KZHtmlText';
export { KZImageContainer } from './components/KZImageContainer';
export { KZInputField } from './components/KZInputField';
export { KZLineProgress } from './components/KZLineProgress';
export { KZNavigationBar } from './components/KZNavigationBar';
export { KZNewIndicator } from './components/KZNewIndicator';
export { KZNumberStepper } from './components/KZNumberStepper';
export { KZPopup } from './components/KZPopup';
export { KZRadioButton } from './components/KZRadioButton';
export { KZSkeletonLoader } from './components/KZSkeletonLoader';
export { KZSlider } from './components/KZSlider';
export { KZTabs } from './components/KZTabs';
export { KZText } from './components/KZText';
export { KZToggle } from './components/KZToggle';
export { KZToolbar } from './components/KZToolbar';
export { KZTooltip } from './components/KZTooltip';
export { KZTray } from './components/KZTray';
export { KZNotificationBannerManager } from './components/notificationBanner/KZNotificationBannerManager';
export { KZNotificationBannerProvider } from './components/notificationBanner/KZNotificationBannerProvider';
export { KZProgressStepperHorizontal } from './components/progressStepper/KZProgressStepperHorizontal';
export { KZProgressStepperVertical } from './components/progressStepper/KZProgressStepperVertical';
export { KZPrimitives } from './theme/KZPrimitives';
export { KZThemeContext } from './theme/KZThemeContext';
export { KZThemedStoryContainer } from './theme/KZThemedStoryContainer';
export { KZThemeProvider } from './theme/KZThemeProvider';
export { useKZTheme } from './theme/useKZTheme';
