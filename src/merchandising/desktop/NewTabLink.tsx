import { View, type ViewProps } from 'react-native';
import { isUnsafeLink } from '@/platform/isUnsafeLink';

/** A link that a browser opens in a tab of its own. */
export function NewTabLink({ href, ...rest }: ViewProps & { href: string }) {
  const anchor = !isUnsafeLink(href) && {
    href,
    hrefAttrs: { target: '_blank', rel: 'noopener' },
  };
  return <View {...rest} {...anchor} />;
}
