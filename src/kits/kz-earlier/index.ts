export { DAY_COLUMNS } from '@/kits/common/calendar/monthDays';
export { BottomItemTypeList } from '@/kits/kz/calendar/bottomItems';
export {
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
export { KZImageContainer } from './components/KZImageContainer';
export { KZInputField } from './components/KZInputField';
export { KZNavigationBar } from './components/KZNavigationBar';
export { KZNewIndicator } from './components/KZNewIndicator';
export { KZNotificationBannerManager } from './components/KZNotificationBannerManager';
export { KZNotificationBannerProvider } from './components/KZNotificationBannerProvider';
export { KZRadioButton } from './components/KZRadioButton';
export { KZSkeletonLoader } from './components/KZSkeletonLoader';
export { KZTabs } from './components/KZTabs';
export { KZText } from './components/KZText';
export { KZToolbar } from './components/KZToolbar';
export { KZPrimitives } from './theme/KZPrimitives';
export { KZThemeContext } from './theme/KZThemeContext';
export { KZThemedStoryContainer } from './theme/KZThemedStoryContainer';
export { KZThemeProvider } from './theme/KZThemeProvider';
export { useKZTheme } from './theme/useKZTheme';
