import { type Ref, useImperativeHandle, useLayoutEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { createPortal } from '@/kits/common/createPortal';
import { useAnnouncement } from '@/kits/common/messageHost/useAnnouncement';
import { isWeb } from '@/platform/operatingSystem';
import { getBannerPlace } from './bannerPlace';
import { type BannerHandle, createBannerManager } from './createBannerManager';
import { type Banner, type BannerOptions, createBannerPresenter } from './createBannerPresenter';
import { KZNotificationBanner } from './KZNotificationBanner';

function NotificationBannerContainer({ ref }: { ref?: Ref<BannerHandle<BannerOptions>> }) {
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

/** Shows and closes the one banner of a page, from anywhere. */
export const KZNotificationBannerManager = createBannerManager(NotificationBannerContainer);
