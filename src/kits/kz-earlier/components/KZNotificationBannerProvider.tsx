import {
  BannerPage,
  type BannerPageProps,
} from '@/kits/kz/components/notificationBanner/BannerPage';
import { KZNotificationBannerManager } from './KZNotificationBannerManager';

/** Wraps a page, whose banners then show above it. */
export const KZNotificationBannerProvider = (props: BannerPageProps) => (
  <BannerPage {...props} Manager={KZNotificationBannerManager} />
);
