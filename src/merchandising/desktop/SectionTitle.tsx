import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { useTheme, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { WidgetProps } from '../WidgetProps';
import { CountdownBoxes } from '../widgets/CountdownBoxes';
import { colorOf } from '../widgets/colorOf';
import { getBlockAlignment } from '../widgets/DescriptionObject';
import { WidgetImage } from '../widgets/WidgetImage';
import { CountdownPill } from './CountdownPill';
import { NewTabLink } from './NewTabLink';

export interface SectionTitleProps
  extends Pick<
    WidgetProps,
    | 'title'
    | 'subtitle'
    | 'titleContext'
    | 'iconTitle'
    | 'countdown'
    | 'link'
    | 'linkLabel'
    | 'style'
  > {
  /** Of the title and the line above it. */
  sectionTitleStyle?: StyleProp<TextStyle>;
}

/** The heading of a section on a web page. */
export function SectionTitle({ link, linkLabel, ...heading }: SectionTitleProps) {
  const { textPrimaryInteractive } = useTheme();
  if (!link) return <Heading {...heading} />;
  const color = colorOf(heading.style?.titleColor, undefined);
  return (
    <View style={styles.row}>
      <Heading {...heading} />
      <NewTabLink href={link} accessibilityLabel={linkLabel || heading.title} style={styles.link}>
        {linkLabel ? (
          <ZNKText variant="title-2" style={[styles.text, color ? { color } : undefined]}>
            {linkLabel}
          </ZNKText>
        ) : null}
        <ChevronRightIcon width={16} height={16} accentColor={color ?? textPrimaryInteractive} />
      </NewTabLink>
    </View>
  );
}

function Heading({
  title,
  subtitle,
  titleContext,
  iconTitle,
  countdown,
  style = {},
  sectionTitleStyle,
}: Omit<SectionTitleProps, 'link' | 'linkLabel'>) {
  const { place, textAlign } = getBlockAlignment(style.headingHorizontalAlignment || 'LEFT');
  const lineStyle = (color: unknown) => [{ textAlign }, typeof color === 'string' && { color }];
  const Countdown = countdown?.style === 'DEFAULT' ? CountdownBoxes : CountdownPill;
  return (
    <View style={styles.heading}>
      {titleContext ? (
        <ZNKText
          ink="secondary"
          numberOfLines={1}
          style={[lineStyle(style.titleContextColor), sectionTitleStyle]}
        >
          {titleContext}
        </ZNKText>
      ) : null}
      {title ? (
        <View style={[styles.title, { justifyContent: place }]}>
          <WidgetImage src={iconTitle} height={spacing.l} style={styles.icon} />
          <ZNKText
            variant="title-1"
            numberOfLines={1}
            style={[
              appResources.typography.headline,
              styles.text,
              lineStyle(style.titleColor),
              sectionTitleStyle,
            ]}
          >
            {title}
          </ZNKText>
        </View>
      ) : null}
      {subtitle ? (
        <ZNKText
          ink="secondary"
          numberOfLines={1}
          style={[styles.below, lineStyle(style.subtitleColor)]}
        >
          {subtitle}
        </ZNKText>
      ) : null}
      {countdown && Number(countdown.endTimestamp) ? (
        <View style={[styles.title, styles.below, { justifyContent: place }]}>
          <ZNKText
            variant="title-2"
            numberOfLines={2}
            style={[
              styles.text,
              // The pill keeps its own distance.
              countdown.label && Countdown === CountdownBoxes && styles.beforeBoxes,
              lineStyle(countdown.labelColor),
            ]}
          >
            {countdown.label}
          </ZNKText>
          <Countdown
            endTimestamp={countdown.endTimestamp}
            countdownBoxColor={countdown.boxColor}
            countdownTextColor={countdown.textColor}
          />
        </View>
      ) : null}
    </View>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  heading: { flexShrink: 1, flexGrow: 1 },
  title: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
  icon: { marginRight: spacing.m },
  below: { marginTop: spacing.s },
  beforeBoxes: { marginRight: spacing.xs },
  link: { flexDirection: 'row', alignItems: 'center', flexShrink: 0, maxWidth: '50%' },
});
