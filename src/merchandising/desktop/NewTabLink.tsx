import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { isUnsafeLink } from '@/platform/isUnsafeLink';

interface NewTabLinkProps extends ViewProps {
  /** Without it the content is drawn, but is no link. */
  href?: string;
}

/** A link that a browser opens in a tab of its own. */
export function NewTabLink({ href, style, ...rest }: NewTabLinkProps) {
  if (!href || isUnsafeLink(href)) return <View {...rest} style={style} />;
  const anchor = { href, hrefAttrs: { target: '_blank', rel: 'noopener' } };
  return (
    <Pressable
      {...rest}
      {...anchor}
      accessibilityRole="link"
      style={({ pressed }) => [style, pressed && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.8 } });
