import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { TrackedAnchor, type TrackedAnchorProps } from '@/platform/TrackedAnchor';
import type { TailButtonSpec } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { getBlockAlignment } from '../widgets/DescriptionObject';

interface TailButtonProps
  extends Pick<TailButtonSpec, 'text' | 'style'>,
    Pick<TrackedAnchorProps, 'linkType' | 'onNavigate'> {
  url?: string;
  additionalStyle?: StyleProp<ViewStyle>;
  /** Reports a press before the link opens. */
  onClick?: WidgetProps['onLoadSubSection'];
}

/** Below a section of a web page: leads to all of its items. */
export const TailButton = ({
  text,
  url,
  style = {},
  additionalStyle,
  onClick,
  onNavigate,
  linkType,
}: TailButtonProps) => {
  const color = style.textColor || appResources.color.uiBluePrimary;
  const { place } = getBlockAlignment(style.horizontalAlignment);
  return (
    <View style={[styles.row, { justifyContent: place }, additionalStyle]}>
      <TrackedAnchor
        href={url}
        linkType={linkType}
        onClick={() => onClick?.({ link: url })}
        onNavigate={onNavigate}
        style={[styles.button, { backgroundColor: style.backgroundColor }]}
      >
        <ZNKText style={[styles.text, { color }]}>{text}</ZNKText>
        <ChevronRightIcon width={16} height={16} accentColor={color} />
      </TrackedAnchor>
    </View>
  );
};

const { border, spacing, typography } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xs,
    borderRadius: border.radius.default,
  },
  text: { ...typography.weightBold, flexShrink: 1, marginRight: spacing.xxs },
});
