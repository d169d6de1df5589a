import { StyleSheet, View } from 'react-native';
import { ZNKCardView } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { TrackedAnchor } from '@/platform/TrackedAnchor';
import { VisibilityMonitor } from '@/platform/visibility/VisibilityMonitor';
import { CornerLabelMobile } from '../widgets/CornerLabelMobile';
import { StyledText, type TwoColumnCardProps } from '../widgets/TwoColumnCardMobile';
import { WidgetImage } from '../widgets/WidgetImage';

const ICON_WIDTH = 41;

/** What is offered on a web page at the left, and at the right for how much. */
export function TwoColumnCard({ item, onContentSeen, onNavigate }: TwoColumnCardProps) {
  const { attributes = {}, style: { properties = {} } = {}, link, linkType } = item;
  const { topLine = '', leftText1 = '', rightText1, rightText2 } = attributes;
  const { leftText1Style, rightText1Style } = properties;
  return (
    <TrackedAnchor href={link} linkType={linkType} onNavigate={onNavigate} style={styles.slide}>
      <VisibilityMonitor
        onVisibilityChange={(isVisible) => isVisible && onContentSeen?.()}
        style={styles.fill}
      >
        <ZNKCardView elevation="float" style={styles.card}>
          <CornerLabelMobile {...attributes} {...properties} />
          <View style={styles.upperRow}>
            <View style={styles.start}>
              <WidgetImage src={attributes.topLineIcon} width={ICON_WIDTH} height={48} />
              <View style={[styles.texts, styles.spread]}>
                <StyledText text={attributes.caption} textStyle={properties.titleStyle} />
                <StyledText text={attributes.title} textStyle={leftText1Style} lines={2} />
              </View>
            </View>
            {rightText2 ? (
              <View style={[styles.end, styles.spread]}>
                <StyledText
                  text="Start from"
                  textStyle={{ ...rightText1Style, decoration: undefined }}
                />
                <StyledText text={rightText2} textStyle={properties.rightText2Style} />
              </View>
            ) : null}
          </View>
          <View style={styles.lowerRow}>
            <View style={styles.texts}>
              <StyledText text={`${topLine} • ${leftText1}`} textStyle={leftText1Style} lines={2} />
            </View>
            {rightText1 ? (
              <View style={styles.end}>
                <StyledText text={rightText1} textStyle={rightText1Style} />
              </View>
            ) : null}
          </View>
        </ZNKCardView>
      </VisibilityMonitor>
    </TrackedAnchor>
  );
}

const { border, spacing } = appResources;

const styles = StyleSheet.create({
  /** The strip cuts off a focus ring that stands outside. */
  slide: { flexGrow: 1, paddingHorizontal: spacing.xxs, outlineOffset: -2 },
  fill: { flexGrow: 1 },
  card: {
    flexGrow: 1,
    marginTop: 2,
    marginBottom: spacing.m,
    padding: spacing.m,
    paddingTop: spacing.xl,
    borderRadius: border.radius.default,
  },
  upperRow: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.m },
  start: { flex: 1, flexDirection: 'row', gap: spacing.m },
  texts: { flex: 1, gap: spacing.xxs },
  spread: { justifyContent: 'space-between' },
  end: { flex: 0.4, alignItems: 'flex-end', gap: spacing.xxs },
  /** Begins below the texts, whether there is an icon or not. */
  lowerRow: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing.m,
    marginTop: spacing.xxs,
    paddingLeft: ICON_WIDTH + spacing.m,
  },
});
