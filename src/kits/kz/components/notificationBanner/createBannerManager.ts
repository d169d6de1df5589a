import type { FunctionComponent, Ref } from 'react';

export interface BannerHandle<Options> {
  show: (options: Options) => void;
  /** Takes the banner away at once. */
  close: () => void;
}

type BannerContainer<Options> = FunctionComponent<{ ref?: Ref<BannerHandle<Options>> }>;

export type BannerManager<Options> = BannerContainer<Options> &
  BannerHandle<Options> & {
    /** The container of the page's provider. */
    instance: BannerHandle<Options> | null;
  };

/** Lets the banners of a page's one container be shown and closed from anywhere. */
export function createBannerManager<Options>(
  Container: BannerContainer<Options>,
): BannerManager<Options> {
  function registered(): BannerHandle<Options> {
    if (manager.instance) return manager.instance;
    throw new Error(
      'KZNotificationBannerManager instance is not available, did you forget to render KZNotificationBannerProvider?',
    );
  }
  const manager: BannerManager<Options> = Object.assign(Container, {
    instance: null,
    show: (options: Options) => registered().show(options),
    close: () => registered().close(),
  });
  return manager;
}
