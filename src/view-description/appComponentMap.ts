import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { createComponentMap } from './createComponentMap';
import { DefaultComponentMap } from './defaultComponentMap';
import { preset } from './preset';

/** Calls with the link alone: what else a component reports is not for the host. */
const openURL = (url: string) => deepLinkOpener.openURL(url);

const onLinkPress = { onLinkPress: openURL };

/** The components of descriptions inside the application. */
export const AppComponentMap = createComponentMap(
  {
    OrderedList: () => preset(DefaultComponentMap.OrderedList, onLinkPress),
    Paragraph: () => preset(DefaultComponentMap.Paragraph, onLinkPress),
    SelfRender: () => require('./selfRender/SelfRenderFetcher').SelfRenderFetcher,
    UnorderedList: () => preset(DefaultComponentMap.UnorderedList, onLinkPress),
  },
  DefaultComponentMap,
);

export default AppComponentMap;
