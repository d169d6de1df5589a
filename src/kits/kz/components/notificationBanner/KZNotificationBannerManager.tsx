import { type Ref, useImperativeHandle, useLayoutEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { createPortal } from '@/kits/common/createPortal';
import { useAnnouncement } from '@/kits/common/messageHost/useAnnouncement';
import { isWeb } from '@/platform/operatingSystem';
import { getBannerPlace } from './bannerPlace';
import { type Banner, type BannerOptions, createBannerPresenter } from './createBannerPresenter';
import { KZNotificationBanner } from './KZNotificationBanner';

export interface BannerHandle {
  show: (options: BannerOptions) => void;
  /** Takes the banner away at once. */
  close: () => void;
}

function NotificationBannerContainer({ ref }: { ref?: Ref<BannerHandle> }) {
  const [banner, setBanner] = useState<Banner>();
  const [presenter] = useState(createBannerPresenter);
  const window = useWindowDimensions();

  useLayoutEffect(() => presenter.attach(setBanner), [presenter]);
  useImperativeHandle(ref, () => ({ show: presenter.show, close: presenter.close }), [presenter]);
  useAnnouncement(banner);

  if (!banner) return null;
  return createPortal(
    <View pointerEvents="box-none" style={getBannerPlace(banner.position, banner.width, window)}>
      <KZNotificationBanner key={banner.id} banner={banner} presenter={presenter} />
    </View>,
    isWeb() ? document?.body : undefined,
  );
}

function registered(): BannerHandle {
  const { instance } = KZNotificationBannerManager;
  if (instance) return instance;
  throw new Error(
    'KZNotificationBannerManager instance is not available, did you forget to render KZNotificationBannerProvider?',
  );
}

interface BannerStatics extends BannerHandle {
  /** The container of the page's provider. */
  instance: BannerHandle | null;
}

const statics: BannerStatics = {
  instance: null,
  show: (options) => registered().show(options),
  close: () => registered().close(),
};

/** Shows and closes the one banner of a page, from anywhere. */
export const KZNotificationBannerManager = Object.assign(NotificationBannerContainer, statics);
