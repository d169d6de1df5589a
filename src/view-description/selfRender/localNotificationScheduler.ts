import { hostModule } from '@/platform/hostModules';
import type { ReminderContent } from '@/platform/modules/QVNLocalNotificationScheduler';

const scheduler = () => hostModule('QVNLocalNotificationScheduler');

/** The reminders that the phone shows at their time. The host keeps them. */
export const localNotificationScheduler = {
  /** Tells `callback` whether the reminder was set. */
  schedule(
    prefix: string,
    id: string,
    time: unknown,
    content: ReminderContent,
    deepLink: string,
    callback: (isScheduled: boolean) => void,
  ): void {
    scheduler().schedule(prefix, id, time, content, deepLink, callback);
  },
  cancel(prefix: string, id: string): void {
    scheduler().cancel(prefix, id);
  },
  isScheduled: (prefix: string, id: string): Promise<boolean> =>
    scheduler().isScheduled(prefix, id),
  NOTIFICATION_PRODUCT_PREFIX: {
    get PROMO() {
      return scheduler().NOTIFICATION_PRODUCT_PREFIX_PROMO;
    },
  },
};
