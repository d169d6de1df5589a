/*
 * Draws one offer as a pressable card: a row of two small lines on top, then a wide left column
 * and a narrower right one. The texts come from the item's attributes and their looks from its
 * style properties, which StyledText turns into text props. TrackedAnchor surrounds everything and
 * handles the link, while VisibilityMonitor inside it reports when the card comes into view.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { TrackedAnchor } from '@/platform/TrackedAnchor';
import { VisibilityMonitor } from '@/platform/visibility/VisibilityMonitor';
import type { MerchandisingSectionItem, TextStyleSpec } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { CornerLabelMobile } from './CornerLabelMobile';
import { getTextProps } from './descriptionTextProps';
import { WidgetImage } from './WidgetImage';

export interface TwoColumnCardProps extends Pick<WidgetProps, 'onNavigate'> {
  item: MerchandisingSectionItem;
  /**
   * Called whenever the monitor reports the card as visible, not when it leaves. Nothing here
   * remembers an earlier call, so a callback that must count once has to see to that itself.
   */
  onContentSeen?: () => unknown;
  /**
   * Goes to the anchor around the card, so margins given here move the whole pressable area.
   */
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** What is offered at the left, and at the right for how much. */
export function TwoColumnCardMobile({
  item,
  onContentSeen,
  onNavigate,
  wrapperStyle,
}: TwoColumnCardProps) {
  // An item without attributes, style or properties still renders, because each level falls back
  // to an empty object. The defaults stand in for undefined, not for null.
  const { attributes = {}, style: { properties = {} } = {}, link, linkType } = item;
  // The left texts default to an empty string because they are joined in a template, which would
  // otherwise print the word undefined.
  const { caption, leftText1 = '', leftText2 = '', rightText1, rightText2 } = attributes;
  // Without a caption an empty View takes its place: space-between needs two children to keep the
  // top line at the right edge. CornerLabelMobile gets the attributes first and the properties
  // after them, so a property wins over an attribute of the same name.
  return (
    <TrackedAnchor href={link} linkType={linkType} onNavigate={onNavigate} style={wrapperStyle}>
      <VisibilityMonitor onVisibilityChange={(isVisible) => isVisible && onContentSeen?.()}>
        <ZNKCardView style={styles.card}>
          <CornerLabelMobile {...attributes} {...properties} />
          <View style={styles.topRow}>
            {caption ? <SmallLine icon={attributes.captionIcon} text={caption} /> : <View />}
            <SmallLine icon={attributes.topLineIcon} text={attributes.topLine} />
          </View>
          <View style={styles.columns}>
            <View style={styles.left}>
              <StyledText text={attributes.title} textStyle={properties.titleStyle} lines={2} />
              <StyledText
                text={`${leftText1} • ${leftText2}`}
                textStyle={properties.leftText1Style}
                lines={2}
              />
            </View>
            <View style={styles.right}>
              <StyledText text={rightText1} textStyle={properties.rightText1Style} />
              <StyledText text={rightText2} textStyle={properties.rightText2Style} />
            </View>
          </View>
        </ZNKCardView>
      </VisibilityMonitor>
    </TrackedAnchor>
  );
}

const SmallLine = ({ icon, text }: { icon?: string; text?: string }) => (
  <View style={styles.smallLine}>
    <WidgetImage src={icon} width={16} height={16} />
    <ZNKText variant="caption-tiny" style={styles.smallText}>
      {text}
    </ZNKText>
  </View>
);

interface StyledTextProps {
  /**
   * Missing or empty text renders nothing at all, so it takes no gap in its column either.
   */
  text?: string;
  textStyle?: TextStyleSpec;
  /**
   * The most lines shown before the text is cut off; 1 unless given, while the title and the
   * joined left texts get 2.
   */
  lines?: number;
}

/** A text as the backend wants it to look. */
export const StyledText = ({ text, textStyle, lines = 1 }: StyledTextProps) =>
  text ? (
    <ZNKText {...getTextProps(textStyle)} numberOfLines={lines}>
      {text}
    </ZNKText>
  ) : null;

const { border, spacing } = appResources;

/**
 * Both flexShrink values are needed for a long caption to give way inside the row. The columns
 * share the width left after the gap as 1 to 0.65, so of 330 points the left gets 200 and the
 * right 130.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 1,
    marginBottom: spacing.s,
    paddingTop: spacing.l,
    paddingHorizontal: spacing.xs,
    paddingBottom: spacing.xs,
    borderRadius: border.radius.default,
  },
  topRow: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.xs },
  smallLine: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: spacing.xxs,
    paddingTop: spacing.xxs,
  },
  smallText: { flexShrink: 1 },
  columns: { flexDirection: 'row', gap: spacing.xs, marginTop: spacing.xs },
  left: { flex: 1, gap: spacing.xxs },
  right: { flex: 0.65, alignItems: 'flex-end', justifyContent: 'flex-end', gap: spacing.xxs },
});
