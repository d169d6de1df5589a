import { StyleSheet, View } from 'react-native';
import { ShareIcon } from '@/kits/common/pictures/ShareIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { BookmarkIcon } from '@/saved-items/BookmarkIcon';
import { CdnImage } from '@/shared/images/CdnImage';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import type { OrvelArticleSummary } from '@/user/explore/article/articleFeed';
import { parseDate } from './parseDate';

interface OrvelArticleLayoutProps {
  data: OrvelArticleSummary;
  onPress: (data: OrvelArticleSummary) => void;
  onShare: (data: OrvelArticleSummary) => void;
}

/** An article in a list: what it is about, who wrote it when, and whether it is saved. */
export const OrvelArticleLayout = ({ data, onPress, onShare }: OrvelArticleLayoutProps) => (
  <View>
    <ZNKTouchableWrapper onPress={() => onPress(data)}>
      <View style={styles.top}>
        <ZNKText variant="title-3" numberOfLines={4} style={styles.title}>
          {data.title}
        </ZNKText>
        <ImageWithFallback source={{ uri: data.image }} resizeMode="cover" style={styles.image} />
      </View>
    </ZNKTouchableWrapper>
    <View style={styles.bottom}>
      <CdnImage source={{ uri: data.authorPicture }} style={styles.portrait} />
      <View style={styles.lines}>
        <ZNKText variant="ui-small" numberOfLines={1}>
          {data.authorName}
        </ZNKText>
        <ZNKText variant="ui-tiny" ink="secondary" numberOfLines={1}>
          {parseDate(data.publishedDate)}
        </ZNKText>
      </View>
      {data.isBookmarked && (
        <View style={styles.icon}>
          <BookmarkIcon isSaved width={ICON_SIZE} height={ICON_SIZE} accentColor={uiBluePrimary} />
        </View>
      )}
      <ZNKTouchableWrapper
        accessibilityLabel={getText('general_button_share')}
        onPress={() => onShare(data)}
      >
        <View style={styles.icon}>
          <ShareIcon width={ICON_SIZE} height={ICON_SIZE} accentColor={uiDarkSecondary} />
        </View>
      </ZNKTouchableWrapper>
    </View>
  </View>
);

const ICON_SIZE = 20;
const { border, color, spacing } = appResources;
const { uiBluePrimary, uiDarkSecondary } = color;

const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    // A stretched text would show a part of the line that is cut off.
    alignItems: 'flex-start',
    gap: spacing.m,
    paddingTop: spacing.m,
    paddingHorizontal: spacing.m,
  },
  title: { flex: 1 },
  image: { width: 126, height: 76, borderRadius: border.radius.default },
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing.xxs,
    paddingLeft: spacing.m,
    paddingRight: spacing.xxs,
  },
  portrait: { width: 24, height: 24, borderRadius: 12, backgroundColor: color.uiLightNeutral },
  lines: { flex: 1, marginLeft: spacing.xs },
  icon: { padding: spacing.s },
});
