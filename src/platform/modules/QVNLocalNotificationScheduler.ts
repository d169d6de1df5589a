export interface ReminderContent {
  contentTitle?: string;
  contentMessage?: string;
}

export interface QVNLocalNotificationScheduler {
  readonly NOTIFICATION_PRODUCT_PREFIX_PROMO: string;
  schedule(
    prefix: string,
    id: string,
    time: unknown,
    content: ReminderContent,
    deepLink: string,
    callback: (isScheduled: boolean) => void,
  ): void;
  cancel(prefix: string, id: string): void;
  isScheduled(prefix: string, id: string): Promise<boolean>;
}
