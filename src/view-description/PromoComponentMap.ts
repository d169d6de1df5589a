import { createComponentMap } from '@/platform/viewDescription/createComponentMap';
import { AppComponentMap } from './appComponentMap';
import { preset } from './preset';

/** The components of promotions. */
export const PromoComponentMap = createComponentMap(
  {
    CopyToClipboard: () => require('./components/CopyToClipboard').default,
    CountdownBoxes: () => require('./components/CountdownBoxes').default,
    PromoDescriptionShareButton: () =>
      preset(require('./components/ShareDeepLinkButton').default, { idField: 'promoId' }),
    PromoImageContainer: () => require('./components/PromoImageContainer').default,
    TabbedContent: () => require('./components/TabbedContent').default,
  },
  AppComponentMap,
);
