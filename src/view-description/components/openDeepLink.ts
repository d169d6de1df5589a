import { deepLinkOpener } from '@/platform/deepLinkOpener';

interface LinkedNode {
  id?: string;
  deepLink?: unknown;
  /** How the component map opens links; the application opens them otherwise. */
  onPress?: (link: string) => void;
}

/** Opens the link of a node. Nobody is told of a link that the phone can't open but the developer. */
export function openDeepLink(componentName: string, { id = '', deepLink, onPress }: LinkedNode) {
  if (typeof deepLink !== 'string') return;
  if (onPress) {
    onPress(deepLink);
    return;
  }
  deepLinkOpener
    .openURL(deepLink)
    ?.catch(() => console.warn(`${componentName}(${id}): Cannot open deeplink URL ${deepLink}.`));
}
