import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { deepLinkOpener } from './deepLinkOpener';
import { untilOpened } from './taps/openOnce';
import { useOneAtATime } from './taps/useOneAtATime';

export type NavigateToLink = (link: string, linkType: string) => void;

/** Opens a link of any type where nobody else does. */
export const defaultNavigate: NavigateToLink = (link) => {
  deepLinkOpener.openURL(link);
};

export interface TrackedAnchorProps {
  /** Without it the content is drawn, but is no link. */
  href?: string;
  linkType?: string;
  /** Reports the press. The link opens when that is done, and doesn't when it fails. */
  onClick?: () => unknown;
  onNavigate?: NavigateToLink;
  /** The link can't be opened any more. */
  disabled?: boolean;
  /** For a picture without texts. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Content that reports a press and then opens a link. It has no address that a browser would follow by itself, since
 * that would open whatever lies on the content. A button on a card stands beside the anchor, not in it.
 */
export function TrackedAnchor({ href, style, children, ...link }: TrackedAnchorProps) {
  if (!href) return <View style={style}>{children}</View>;
  return (
    <Anchor {...link} href={href} style={style}>
      {children}
    </Anchor>
  );
}

function Anchor({
  href,
  linkType = 'DEEPLINK',
  onClick,
  onNavigate = defaultNavigate,
  disabled,
  accessibilityLabel,
  style,
  children,
}: TrackedAnchorProps & { href: string }) {
  const open = useOneAtATime(async () => {
    try {
      await onClick?.();
    } catch {
      return;
    }
    onNavigate(href, linkType);
    await untilOpened();
  });
  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      // A finger that begins to scroll passes over many links.
      unstable_pressDelay={80}
      pressRetentionOffset={0}
      onPress={open}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.8 } });
