import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  type BannerHandle,
  createBannerManager,
} from '@/kits/kz/components/notificationBanner/createBannerManager';
import type { BannerOptions as NewerOptions } from '@/kits/kz/components/notificationBanner/createBannerPresenter';
import { KZNotificationBannerManager as Newer } from '@/kits/kz/components/notificationBanner/KZNotificationBannerManager';
import { inEarlierEdition } from '../theme/inEarlierEdition';

type BannerMotion = 'slide' | 'fade';

export interface BannerOptions
  extends Omit<
    NewerOptions,
    'ctaLabel' | 'withCloseButton' | 'enterAnimationType' | 'exitAnimationType'
  > {
  /** The text of the banner's one action. */
  ctaButtonTitle?: string;
  onAction?: () => void;
  enterAnimationType?: BannerMotion;
  exitAnimationType?: BannerMotion;
}

const motions = { slide: 'SLIDE', fade: 'FADE' } as const;

const toNewer = ({
  ctaButtonTitle,
  onAction = () => {},
  enterAnimationType = 'slide',
  exitAnimationType = 'slide',
  ...rest
}: BannerOptions): NewerOptions => ({
  ...rest,
  ctaLabel: ctaButtonTitle ? { label: ctaButtonTitle, onAction } : undefined,
  withCloseButton: true,
  enterAnimationType: motions[enterAnimationType],
  exitAnimationType: motions[exitAnimationType],
});

const Container = inEarlierEdition(Newer);

function NotificationBannerContainer({ ref }: { ref?: Ref<BannerHandle<BannerOptions>> }) {
  const container = useRef<BannerHandle<NewerOptions>>(null);
  useImperativeHandle(
    ref,
    () => ({
      show: (options) => container.current?.show(toNewer(options)),
      close: () => container.current?.close(),
    }),
    [],
  );
  return <Container ref={container} />;
}

/** Shows and closes the one banner of a page, from anywhere. */
export const KZNotificationBannerManager = createBannerManager(NotificationBannerContainer);
