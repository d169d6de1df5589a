import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ArticleEvent, ArticleTracker } from '@/article-kit/ArticleTracker';
import { dataScrollArticle } from '@/article-kit/articleTrackingData';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { generateMerchPageId } from '@/merchandising/merchandisingHelpers';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { FullScreenLoading } from '@/shared/pageState/FullScreenLoading';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { NAVIGATION_PARAM_QUERY_STRING } from '@/user/explore/root/userRouteNames';
import { ArticleActionBar } from './ArticleActionBar';
import { ArticleBody } from './ArticleBody';
import { ArticleErrorView } from './ArticleErrorView';
import { ArticleHeader } from './ArticleHeader';
import { ArticleNavigationHeader } from './ArticleNavigationHeader';
import { ArticleScrollContainer } from './ArticleScrollContainer';
import { ArticleWebView } from './ArticleWebView';
import { HEADER_TYPE_APP_BAR, LAYOUT_WEBVIEW } from './articleConstants';
import { MoreArticleSection } from './MoreArticleSection';
import { useArticle } from './useArticle';
import { useReadingProgress } from './useReadingProgress';

/** A screen that is returned to may have been given another article. */
function ArticlePage({ navigation }: NavigationProps) {
  const url = navigation.getParam('url', '');
  const query = navigation.getParam<Record<string, string>>(NAVIGATION_PARAM_QUERY_STRING, {});
  return <Article key={url} url={url} query={query} />;
}

ArticlePage.navigationOptions = { headerShown: false };

/** One article: a description with its picture, likes and what to read next, or a page of the web. */
export const ArticleDetailPage = wrapScreen(ArticlePage);

function Article({ url, query }: { url: string; query: Record<string, string | undefined> }) {
  const track = (event: ArticleEvent) =>
    ArticleTracker.track(event, {
      funnelSource: query.funnel_source,
      funnelId: query.funnel_id,
      utmSource: query.utm_source,
      utmId: query.utm_id,
    });
  const { article, related, error, retry } = useArticle(url, track);
  const [pageId] = useState(generateMerchPageId);
  const { measureHeader, measureArticle, handleRest } = useReadingProgress((percentage) =>
    track(dataScrollArticle(article?.pageData, percentage)),
  );

  if (!article) {
    return (
      <View style={styles.page}>
        <ArticleNavigationHeader pageData={blueBar} />
        <View style={styles.page}>
          {error ? (
            <ArticleErrorView error={error} retry={retry} />
          ) : (
            <FullScreenLoading style={styles.loading} />
          )}
        </View>
      </View>
    );
  }

  const { layout, pageData, viewDescription } = article;
  if (layout === LAYOUT_WEBVIEW) {
    return (
      <View style={styles.page}>
        <ArticleNavigationHeader pageData={pageData} layout={layout} />
        <ArticleWebView url={pageData.webviewUrl ?? ''} title={pageData.pageTitle} />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <ArticleNavigationHeader pageData={pageData} layout={layout} />
      <ArticleScrollContainer pageData={pageData} onRest={handleRest}>
        {(scrollRef) => (
          <>
            <View onLayout={measureHeader}>
              <ArticleHeader pageData={pageData} />
            </View>
            <View onLayout={measureArticle}>
              <ArticleBody
                data={viewDescription}
                pageData={pageData}
                trackEvent={track}
                pageId={pageId}
                scrollRef={scrollRef}
                offset={-ZNKUtil.getAppBarHeight()}
              />
            </View>
            <MoreArticleSection sectionData={related} />
            <View style={styles.footer} />
          </>
        )}
      </ArticleScrollContainer>
      <ArticleActionBar pageData={pageData} />
    </View>
  );
}

/** Leads back from an article that isn't there yet. */
const blueBar = { headerType: HEADER_TYPE_APP_BAR };

const ACTION_BAR_ROOM = 56;

const { color } = appResources;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  loading: { position: 'absolute' },
  footer: { height: ZNKUtil.getBottomInsetHeight() + ACTION_BAR_ROOM },
});
