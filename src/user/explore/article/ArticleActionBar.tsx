import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ArticlePageData } from '@/article-kit/ArticlePageData';
import { ArticleTracker } from '@/article-kit/ArticleTracker';
import { dataBookmarkArticle, dataShareArticle } from '@/article-kit/articleTrackingData';
import { ShareIcon } from '@/kits/common/pictures/ShareIcon';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { nativeNavigation } from '@/platform/nativeNavigation';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { BookmarkButton } from '@/saved-items/BookmarkButton';
import { BookmarkIcon } from '@/saved-items/BookmarkIcon';
import { BookmarkLoginPopup } from '@/saved-items/BookmarkPopups';
import { BOOKMARK_INVENTORY_TYPE_ARTICLE } from '@/saved-items/bookmarkConstants';
import { shareService } from '@/shared/links/shareService';
import { ArticleLikeReaction } from './ArticleLikeReaction';
import { PRODUCTNAME_ARTICLE } from './articleConstants';

/** Lets a reader love, share and save the article, at the bottom of the screen. */
export function ArticleActionBar({ pageData }: { pageData: ArticlePageData }) {
  const [isLoginShown, setIsLoginShown] = useState(false);
  const { actionBar, articleId, pageTitle, likeApi, message = '', shareLink } = pageData;

  const logIn = () =>
    interactionHelpers.runAfterModalClose(
      () => setIsLoginShown(false),
      () => nativeNavigation.navigateToLogin(PRODUCTNAME_ARTICLE, PRODUCTNAME_ARTICLE),
    );
  const share = useOpeningPress(() => {
    ArticleTracker.track(dataShareArticle(pageData));
    shareService.share('article', `${message}: ${shareLink ?? ''}`);
  });
  if (ZNKUtil.isObjectEmpty(actionBar)) return null;

  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        {actionBar?.like && (
          <ArticleLikeReaction
            likeApi={likeApi}
            pageData={{ articleId: articleId || 'any', pageTitle }}
            showModalLogin={() => setIsLoginShown(true)}
          />
        )}
        {actionBar?.share && (
          <ZNKTouchableWrapper accessibilityLabel={getText('general_button_share')} onPress={share}>
            {shareIcon}
          </ZNKTouchableWrapper>
        )}
        {/* What has no id can't be saved: the service would keep something else. */}
        {actionBar?.bookmark && articleId ? (
          <BookmarkButton
            category={BOOKMARK_INVENTORY_TYPE_ARTICLE}
            id={articleId}
            productName={BOOKMARK_INVENTORY_TYPE_ARTICLE}
            CustomIconSaved={savedIcon}
            CustomIconUnsaved={unsavedIcon}
            onBookmarkResult={({ bookmarkId, status }) =>
              ArticleTracker.track(dataBookmarkArticle(pageData, { bookmarkId, result: status }))
            }
          />
        ) : null}
      </View>
      <BookmarkLoginPopup
        visibility={isLoginShown}
        submit={logIn}
        dismiss={() => setIsLoginShown(false)}
      />
    </View>
  );
}

const { color, elevation, spacing } = appResources;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingBottom: ZNKUtil.getBottomInsetHeight(),
    backgroundColor: color.uiLightPrimary,
    ...elevation.interactive,
  },
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingRight: spacing.xxs,
  },
  icon: { padding: spacing.s },
});

const { uiDarkSecondary } = color;
const shareIcon = (
  <View style={styles.icon}>
    <ShareIcon accentColor={uiDarkSecondary} />
  </View>
);
const saveIcon = (isSaved: boolean) => (
  <View style={styles.icon}>
    <BookmarkIcon isSaved={isSaved} accentColor={uiDarkSecondary} />
  </View>
);
const savedIcon = saveIcon(true);
const unsavedIcon = saveIcon(false);
