import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { useHeaderHeight } from '@/shared/navigation/headers/HeaderStrip';
import { ReadMoreHtmlText } from '@/vacation/shared/ReadMoreHtmlText';
import {
  VacationMediaCarousel,
  type VacationMediaItem,
} from '@/vacation/shared/VacationMediaCarousel';
import { VacationShareIconButton } from './VacationShareIconButton';

interface VacationThemeHeaderProps {
  images: VacationMediaItem[];
  openVideoPlayer: (videoId: string) => void;
  title: string;
  subtitle?: string;
  /** May hold markup. */
  description?: string;
  /** Without it there is no share button. */
  onShare?: () => void;
  onDestinationCollapseStateChanged?: (isCollapsed: boolean) => void;
  onCarouselIndexChanged?: (index: number) => void;
}

/** What a theme is about: pictures under the see-through header of its page, then texts. */
export function VacationThemeHeader({
  images,
  openVideoPlayer,
  title,
  subtitle,
  description,
  onShare,
  onDestinationCollapseStateChanged,
  onCarouselIndexChanged,
}: VacationThemeHeaderProps) {
  const { width } = useWindowDimensions();
  const headerHeight = useHeaderHeight();
  return (
    <View style={styles.header}>
      {images.length > 0 ? (
        <View style={styles.media}>
          <VacationMediaCarousel
            data={images}
            height={0.95 * width}
            openVideoPlayer={openVideoPlayer}
            onIndexChanged={onCarouselIndexChanged}
          />
        </View>
      ) : (
        <View style={{ height: headerHeight + spacing.m }} />
      )}
      <View style={styles.row}>
        <View style={styles.titles}>
          <ZNKText variant="title-1" accessibilityRole="header">
            {title}
          </ZNKText>
          {subtitle ? <ZNKText style={styles.subtitle}>{subtitle}</ZNKText> : null}
        </View>
        {onShare && (
          <VacationShareIconButton text={getText('general_button_share')} onPress={onShare} />
        )}
      </View>
      {description ? (
        <ReadMoreHtmlText onCollapseStateChanged={onDestinationCollapseStateChanged}>
          {description}
        </ReadMoreHtmlText>
      ) : null}
    </View>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  header: { backgroundColor: color.uiLightPrimary },
  media: { marginBottom: spacing.m, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.m,
    paddingHorizontal: spacing.m,
  },
  /** As high as two lines, more only where the texts need it. */
  titles: { flexShrink: 1, minHeight: 50, justifyContent: 'center' },
  subtitle: { marginTop: spacing.xxs },
});
