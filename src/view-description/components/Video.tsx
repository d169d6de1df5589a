import { type ImageStyle, StyleSheet, View } from 'react-native';
import { PlayIcon } from '@/kits/common/pictures/PlayIcon';
import { R, ZNKImage, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { thumbnailOf } from '@/shared/images/thumbnailOf';
import { qsToObject } from '@/shared/links/queryStringUtil';

interface VideoProps
  extends NodeProps<'container' | 'imageContent' | 'videoOverlay' | 'title' | 'description'> {
  /** The page on which the video site shows the video. */
  videoUrl?: string;
  title?: string;
  description?: string;
  /** Called with the id that the video has on its site. */
  onPlayRequest?: (videoId: string) => void;
}

/** Some write the query of the page alone. */
const readVideoId = (videoUrl: string) =>
  qsToObject(videoUrl.includes('?') ? videoUrl : `?${videoUrl}`).v ?? '';

/** Announces a video. Who draws it decides how it is played. */
function Video({ videoUrl = '', title, description, onPlayRequest, style }: VideoProps) {
  const videoId = readVideoId(videoUrl);
  return (
    <View style={style.container}>
      <ZNKTouchableWrapper
        isFeedbackEnabled={false}
        accessibilityLabel={[getText('general_button_play_video'), title]
          .filter(Boolean)
          .join(', ')}
        onPress={() => onPlayRequest?.(videoId)}
      >
        <View>
          <ZNKImage
            source={{ uri: thumbnailOf(videoId) }}
            style={[style.imageContent as ImageStyle, halfWidth]}
          />
          <View style={[style.videoOverlay, halfWidth]}>
            <PlayIcon width={64} height={64} accentColor={R.color.uiLightNeutral} />
          </View>
        </View>
      </ZNKTouchableWrapper>
      {title ? (
        <ZNKText numberOfLines={2} style={[R.typography.title3, style.title]}>
          {title}
        </ZNKText>
      ) : null}
      {description ? (
        <ZNKText style={[R.typography.uiTiny, style.description]}>{description}</ZNKText>
      ) : null}
    </View>
  );
}

const { color, spacing } = R;
const width = ZNKUtil.getScreenWidth();

const halfWidth = { height: width / 2 };

const defaultStyles = StyleSheet.create({
  container: { paddingTop: spacing.xs, paddingBottom: spacing.xl },
  imageContent: { width },
  videoOverlay: {
    position: 'absolute',
    width,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'transparent',
  },
  title: { marginTop: spacing.s, paddingHorizontal: spacing.m, color: color.uiDarkPrimary },
  description: { marginTop: spacing.xxs, paddingHorizontal: spacing.m, color: color.uiDarkPrimary },
});

export default withStyleProvider({ defaultStyles })(Video);
