import { StyleSheet } from 'react-native';
import { R, useTheme, ZNKText } from '@/kits/znk';
import { TrackedAnchor } from '@/platform/TrackedAnchor';
import type { HorizontalAlignment, TailButtonSpec } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';

interface TailButtonMobileProps extends TailButtonSpec, Pick<WidgetProps, 'onNavigate'> {
  /** Reports a press before the link opens. */
  onClick?: WidgetProps['onLoadSubSection'];
}

const places = {
  LEFT: 'flex-start',
  CENTER: 'center',
  RIGHT: 'flex-end',
} as const satisfies Record<HorizontalAlignment, string>;

/** Below the items of a section: leads to all of them. */
export function TailButtonMobile({
  text,
  link,
  style: { backgroundColor = R.color.uiLightStain, horizontalAlignment = 'CENTER', textColor } = {},
  onClick,
  onNavigate,
}: TailButtonMobileProps) {
  const { tintPrimary } = useTheme();
  return (
    <TrackedAnchor
      href={link}
      onClick={() => onClick?.({ link })}
      onNavigate={onNavigate}
      style={[styles.button, { backgroundColor, justifyContent: places[horizontalAlignment] }]}
    >
      <ZNKText style={[styles.text, { color: textColor || tintPrimary }]}>{text}</ZNKText>
    </TrackedAnchor>
  );
}

const { spacing, border } = R;

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    marginVertical: spacing.s,
    marginHorizontal: spacing.m,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.s,
    borderRadius: border.radius.default,
    userSelect: 'none',
  },
  text: { flexShrink: 1 },
});
