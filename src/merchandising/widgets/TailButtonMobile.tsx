import { StyleSheet } from 'react-native';
import { useTheme, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { TrackedAnchor } from '@/platform/TrackedAnchor';
import type { TailButtonSpec } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { getBlockAlignment } from './DescriptionObject';

interface TailButtonMobileProps extends TailButtonSpec, Pick<WidgetProps, 'onNavigate'> {
  /** Reports a press before the link opens. */
  onClick?: WidgetProps['onLoadSubSection'];
}

/** Below the items of a section: leads to all of them. */
export function TailButtonMobile({
  text,
  link,
  style: { backgroundColor, horizontalAlignment, textColor } = {},
  onClick,
  onNavigate,
}: TailButtonMobileProps) {
  const { tintPrimary } = useTheme();
  const { place, textAlign } = getBlockAlignment(horizontalAlignment);
  if (!text) return null;
  return (
    <TrackedAnchor
      href={link}
      onClick={() => onClick?.({ link })}
      onNavigate={onNavigate}
      style={[
        styles.button,
        {
          backgroundColor: backgroundColor || appResources.color.uiLightStain,
          justifyContent: place,
        },
      ]}
    >
      <ZNKText style={[styles.text, { color: textColor || tintPrimary, textAlign }]}>
        {text}
      </ZNKText>
    </TrackedAnchor>
  );
}

const { spacing, border } = appResources;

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
