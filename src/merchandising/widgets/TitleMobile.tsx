import { StyleSheet, View } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { useTheme, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { TrackedAnchor } from '@/platform/TrackedAnchor';
import type { WidgetProps } from '../WidgetProps';
import { AspectRatioView } from './AspectRatioView';
import { CountdownBoxes } from './CountdownBoxes';
import { colorOf } from './colorOf';
import { SectionBackground } from './SectionBackground';
import { WidgetImage } from './WidgetImage';

interface TitleMobileProps
  extends Pick<
    WidgetProps,
    | 'title'
    | 'titleContext'
    | 'subtitle'
    | 'iconTitle'
    | 'imageTitle'
    | 'link'
    | 'style'
    | 'countdown'
    | 'onLoadSubSection'
    | 'onNavigate'
  > {
  /** Reports a press before the link opens. */
  onClick?: WidgetProps['onLoadSubSection'];
  /** Called once, when the section's countdown is over. */
  onTimerEnd?: () => void;
}

/** The heading of a section, or a section that is nothing else. */
export function TitleMobile({
  title,
  titleContext,
  subtitle,
  iconTitle,
  imageTitle,
  link,
  style = {},
  countdown,
  onLoadSubSection,
  onClick = onLoadSubSection,
  onNavigate,
  onTimerEnd,
}: TitleMobileProps) {
  const theme = useTheme();
  const lines = [
    {
      text: titleContext,
      variant: 'ui-small',
      color: colorOf(style.titleContextColor, theme.darkSecondary),
    },
    { text: title, variant: 'title-1', color: colorOf(style.titleColor, theme.darkPrimary) },
    {
      text: subtitle,
      variant: 'ui-small',
      color: colorOf(style.subtitleColor, theme.darkSecondary),
    },
  ];
  return (
    <TrackedAnchor href={link} onClick={() => onClick?.({ link })} onNavigate={onNavigate}>
      <View style={styles.row}>
        <SectionBackground image={style.properties?.backgroundImage} />
        <WidgetImage src={iconTitle} width={24} height={24} objectFit="cover" />
        <View
          style={[
            styles.texts,
            iconTitle && styles.afterIcon,
            Boolean(link || Number(countdown?.endTimestamp)) && styles.beforeEnd,
          ]}
        >
          {imageTitle ? (
            <AspectRatioView ratio="4:1">
              <WidgetImage
                src={imageTitle}
                width="100%"
                height="100%"
                objectFit="cover"
                accessibilityLabel={title || subtitle}
              />
            </AspectRatioView>
          ) : (
            lines.map(({ text, variant, color }, place) =>
              text ? (
                // biome-ignore lint/suspicious/noArrayIndexKey: each line has a place of its own.
                <ZNKText key={place} variant={variant} numberOfLines={1} style={{ color }}>
                  {text}
                </ZNKText>
              ) : null,
            )
          )}
        </View>
        {countdown && Number(countdown.endTimestamp) ? (
          <CountdownBoxes
            endTimestamp={countdown.endTimestamp}
            countdownBoxColor={countdown.boxColor}
            countdownTextColor={countdown.textColor}
            onTimerEnd={onTimerEnd}
          />
        ) : link && !imageTitle ? (
          <ChevronRightIcon width={22} height={22} accentColor={appResources.color.uiBluePrimary} />
        ) : null}
      </View>
    </TrackedAnchor>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  texts: { flex: 1 },
  afterIcon: { marginLeft: spacing.xs },
  beforeEnd: { marginRight: spacing.xs },
});
