import { type ComponentProps, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShareIcon } from '@/kits/common/pictures/ShareIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isWeb } from '@/platform/operatingSystem';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { BookmarkButton } from '@/saved-items/BookmarkButton';
import { BookmarkIcon } from '@/saved-items/BookmarkIcon';
import type { BookmarkId } from '@/saved-items/BookmarkReducer';
import { BOOKMARK_INVENTORY_TYPE_ARTICLE } from '@/saved-items/bookmarkConstants';
import { CdnImage } from '@/shared/images/CdnImage';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import { shareContent } from '@/view-description/components/shareContent';
import { createShareContent } from './createShareContent';

const { border, color, spacing } = appResources;

export interface ArticleListItemData {
  id?: string;
  /** The article's link of the app. */
  link: string;
  attributes: {
    /** What the article is saved by. */
    id?: string;
    title?: string;
    image?: string;
    authorName?: string;
    authorImage?: string;
    bottomText?: string;
    bookmarkId?: BookmarkId;
    isBookmarked?: boolean;
  };
}

/** An article as the backend tells of it. */
export type ListedArticle = Partial<ArticleListItemData>;

/** Leaves out what has no link, and so can't be read, and what says nothing of itself. */
export const findReadable = (articles: ListedArticle[] = []) =>
  articles.filter((article): article is ArticleListItemData =>
    Boolean(article.link && article.attributes),
  );

type SaveButtonProps = ComponentProps<typeof BookmarkButton>;

interface ArticleListItemProps {
  data: ArticleListItemData;
  /** The row's index in its list. */
  rankPosition?: number;
  onPress?: (data: ArticleListItemData, rankPosition?: number) => void;
  /** Called once the share sheet opens. */
  onShare?: (data: ArticleListItemData) => void;
  productName?: string;
  onBookmarkResult?: SaveButtonProps['onBookmarkResult'];
  onBookmarkRemoved?: SaveButtonProps['onBookmarkRemoved'];
}

const imageWidth = ZNKUtil.getScreenWidth() / 3;
export const imageHeight = (2 * imageWidth) / 3;

/** Every row is as high, so that a list knows where each of them lies. */
export const ARTICLE_ROW_HEIGHT = imageHeight + 78;

/** An article in a list, with buttons that save and share it. */
export const ArticleListItem = memo(function ArticleListItem({
  data,
  rankPosition,
  onPress,
  onShare,
  productName,
  onBookmarkResult,
  onBookmarkRemoved,
}: ArticleListItemProps) {
  const { id, title, image, bookmarkId, isBookmarked } = data.attributes;

  const share = useOpeningPress(() => {
    shareContent(createShareContent(data.link));
    onShare?.(data);
  });

  return (
    <View>
      <ZNKTouchableWrapper onPress={() => onPress?.(data, rankPosition)}>
        <View style={styles.row}>
          <View style={styles.top}>
            <ZNKText variant="title-2" style={styles.title} numberOfLines={3}>
              {title}
            </ZNKText>
            <ImageWithFallback source={{ uri: image }} resizeMode="cover" style={styles.image} />
          </View>
          <Byline {...data.attributes} />
        </View>
      </ZNKTouchableWrapper>
      {/* Beside the press area: a browser allows no button within another, and an iPhone reads only the outer one. */}
      <View style={styles.buttons}>
        {!isWeb() && (
          <BookmarkButton
            key={id}
            category={BOOKMARK_INVENTORY_TYPE_ARTICLE}
            id={id}
            overrideStatus={{ bookmarkId, isBookmarked }}
            productName={productName}
            onBookmarkResult={onBookmarkResult}
            onBookmarkRemoved={onBookmarkRemoved}
            CustomIconSaved={savedIcon}
            CustomIconUnsaved={unsavedIcon}
          />
        )}
        <ZNKTouchableWrapper
          accessibilityLabel={getText('general_button_share')}
          hitSlop={spacing.xs}
          onPress={share}
        >
          {shareIcon}
        </ZNKTouchableWrapper>
      </View>
    </View>
  );
});

function Byline({ authorName, authorImage, bottomText }: ArticleListItemData['attributes']) {
  return (
    <View style={styles.bottom}>
      {authorName && authorImage ? (
        <View style={styles.ring}>
          <CdnImage source={{ uri: authorImage }} style={styles.portrait} />
        </View>
      ) : null}
      <View style={styles.lines}>
        {authorName ? <Line>{authorName}</Line> : null}
        {bottomText ? <Line>{bottomText}</Line> : null}
      </View>
    </View>
  );
}

const Line = ({ children }: { children: string }) => (
  <ZNKText variant="ui-small" ink="secondary" numberOfLines={1}>
    {children}
  </ZNKText>
);

const ICON_SIZE = 16;
const BUTTON_WIDTH = ICON_SIZE + 2 * spacing.xs;
const BOTTOM_HEIGHT = 30;
const PORTRAIT_SIZE = 24;
const RING_SIZE = 28;

const styles = StyleSheet.create({
  row: {
    height: ARTICLE_ROW_HEIGHT,
    backgroundColor: color.uiLightPrimary,
    borderBottomWidth: border.width.thick,
    borderBottomColor: color.uiLightNeutral,
  },
  // A stretched title would show a part of the line that is cut off.
  top: { flexDirection: 'row', alignItems: 'flex-start', margin: spacing.m },
  title: { flex: 1, marginRight: spacing.m, lineHeight: 24 },
  image: { width: imageWidth, height: imageHeight, borderRadius: spacing.xs },
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    height: BOTTOM_HEIGHT,
    marginLeft: spacing.m,
    marginRight: spacing.m + 2 * BUTTON_WIDTH,
  },
  ring: {
    width: RING_SIZE,
    height: RING_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: spacing.xs,
    borderWidth: border.width.thick,
    borderColor: color.uiBluePrimary,
    borderRadius: RING_SIZE / 2,
  },
  portrait: { width: PORTRAIT_SIZE, height: PORTRAIT_SIZE, borderRadius: PORTRAIT_SIZE / 2 },
  lines: { flex: 1 },
  buttons: {
    position: 'absolute',
    right: spacing.xs,
    bottom: spacing.m,
    height: BOTTOM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
  },
  icon: { padding: spacing.xs },
});

const saveIcon = (isSaved: boolean) => (
  <View style={styles.icon}>
    <BookmarkIcon
      isSaved={isSaved}
      width={ICON_SIZE}
      height={ICON_SIZE}
      accentColor={isSaved ? color.uiBluePrimary : color.uiDarkSecondary}
    />
  </View>
);
const savedIcon = saveIcon(true);
const unsavedIcon = saveIcon(false);

const shareIcon = (
  <View style={styles.icon}>
    <ShareIcon width={ICON_SIZE} height={ICON_SIZE} accentColor={color.uiDarkSecondary} />
  </View>
);
