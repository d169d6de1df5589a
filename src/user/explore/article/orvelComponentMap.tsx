import { StyleSheet, View } from 'react-native';
import type { ArticlePageData } from '@/article-kit/ArticlePageData';
import type { ArticleEvent } from '@/article-kit/ArticleTracker';
import { dataBookmarkProductInventory, dataClickProduct } from '@/article-kit/articleTrackingData';
import { createShareContent } from '@/article-kit/createShareContent';
import { appResources } from '@/kits/znk/theme/appResources';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { isWeb } from '@/platform/operatingSystem';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { createComponentMap } from '@/platform/viewDescription/createComponentMap';
import type { NodeComponent, NodeProps } from '@/platform/viewDescription/types';
import { BookmarkButton } from '@/saved-items/BookmarkButton';
import { BookmarkIcon } from '@/saved-items/BookmarkIcon';
import { BOOKMARK_INVENTORY_TYPE_ARTICLE } from '@/saved-items/bookmarkConstants';
import { AppComponentMap } from '@/view-description/appComponentMap';
import { DefaultComponentMap } from '@/view-description/defaultComponentMap';

/** What every node of an article gets beside its own fields. */
interface ArticleNodeProps extends NodeProps {
  pageData?: ArticlePageData;
  trackEvent: (event: ArticleEvent) => void;
}

interface LinkNodeProps extends ArticleNodeProps {
  deepLink?: string;
}

/** Reports each press on a link of the article, with what the node and `describe` say of it. */
function trackPresses(
  Component: NodeComponent,
  describe?: (node: LinkNodeProps) => object,
): NodeComponent {
  return function TrackedLink(props: LinkNodeProps) {
    const { deepLink, trackingSpec, pageData, trackEvent } = props;
    const open = useOpeningPress(() => {
      trackEvent(dataClickProduct(pageData, { ...trackingSpec?.click, ...describe?.(props) }));
      deepLinkOpener.openURL(deepLink)?.catch(() => {});
    });
    return <Component {...props} onPress={deepLink ? open : undefined} />;
  };
}

/** Shares the web page of an article: not everybody has the app. */
const ArticleShareButton = (props: LinkNodeProps) => (
  <AppComponentMap.ShareButton {...props} content={createShareContent(props.deepLink ?? '')} />
);

interface InventoryBookmarkButtonProps extends ArticleNodeProps {
  inventoryId?: string;
  inventoryType?: string;
}

/** Saves whatever the article is just telling of: a sight, a town, another article. */
function InventoryBookmarkButton({
  inventoryId,
  inventoryType,
  style,
  trackEvent,
  pageData,
}: InventoryBookmarkButtonProps) {
  if (isWeb() || !inventoryId || !inventoryType) return null;
  return (
    <View style={style.container}>
      <BookmarkButton
        category={inventoryType}
        id={inventoryId}
        productName={BOOKMARK_INVENTORY_TYPE_ARTICLE}
        CustomIconSaved={savedIcon}
        CustomIconUnsaved={unsavedIcon}
        onBookmarkResult={({ bookmarkId, id, status }) =>
          trackEvent(
            dataBookmarkProductInventory(pageData, { bookmarkId, inventoryId: id, result: status }),
          )
        }
      />
    </View>
  );
}

/** The components of articles: those of the application, whose links are reported. */
export const orvelComponentMap = createComponentMap(
  {
    BookmarkButton: () => InventoryBookmarkButton,
    DeepLinkButton: () =>
      trackPresses(DefaultComponentMap.DeepLinkButton, ({ deepLink }) => ({ url: deepLink })),
    HorizontalContainer: () => trackPresses(DefaultComponentMap.HorizontalContainer),
    ShareButton: () => ArticleShareButton,
    VerticalContainer: () => trackPresses(DefaultComponentMap.VerticalContainer),
  },
  AppComponentMap,
);

const { color, spacing } = appResources;
const styles = StyleSheet.create({ icon: { padding: spacing.xs } });

const drawIcon = (isSaved: boolean) => (
  <View style={styles.icon}>
    <BookmarkIcon isSaved={isSaved} width={16} height={16} accentColor={color.uiBluePrimary} />
  </View>
);
const savedIcon = drawIcon(true);
const unsavedIcon = drawIcon(false);
