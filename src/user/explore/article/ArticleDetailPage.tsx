import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ArticleEvent, ArticleTracker } from '@/article-kit/ArticleTracker';
import { dataScrollArticle } from '@/article-kit/articleTrackingData';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { generateMerchPageId } from '@/merchandising/merchandisingHelpers';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { FullScreenLoading } from '@/shared/pageState/FullScreenLoading';
import { QueryPage } from '@/shared/queries/QueryPage';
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
import type { RelatedArticleSection } from './articleDetail';
import { MoreArticleSection } from './MoreArticleSection';
import { type Article, useArticle } from './useArticle';
import { useReadingProgress } from './useReadingProgress';

/** A screen that is returned to may have been given another article. */
function ArticlePage({ navigation }: NavigationProps) {
  const url = navigation.getParam('url', '');
  const query = navigation.getParam<Record<string, string>>(NAVIGATION_PARAM_QUERY_STRING, {});
  return <LinkedArticle key={url} url={url} query={query} />;
}

ArticlePage.navigationOptions = { headerShown: false };

/** One article: a description with its picture, likes and what to read next, or a page of the web. */
export const ArticleDetailPage = wrapScreen(ArticlePage);

interface LinkedArticleProps {
  url: string;
  query: Record<string, string | undefined>;
}

function LinkedArticle({ url, query }: LinkedArticleProps) {
  const track = (event: ArticleEvent) =>
    ArticleTracker.track(event, {
      funnelSource: query.funnel_source,
      funnelId: query.funnel_id,
      utmSource: query.utm_source,
      utmId: query.utm_id,
    });
  const { page, related } = useArticle(url, track);
  return (
    <QueryPage
      queries={[page]}
      loading={
        <BelowBar>
          <FullScreenLoading style={styles.loading} />
        </BelowBar>
      }
      renderError={(error, retry) => (
        <BelowBar>
          <ArticleErrorView error={error} retry={retry} />
        </BelowBar>
      )}
    >
      {(article) => <FoundArticle {...article} related={related} track={track} />}
    </QueryPage>
  );
}

/** What stands in the place of an article that isn't there yet. Its bar leads back. */
const BelowBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.page}>
    <ArticleNavigationHeader pageData={blueBar} />
    <View style={styles.page}>{children}</View>
  </View>
);

interface FoundArticleProps extends Article {
  related?: RelatedArticleSection;
  track: (event: ArticleEvent) => void;
}

function FoundArticle({ layout, pageData, viewDescription, related, track }: FoundArticleProps) {
  const [pageId] = useState(generateMerchPageId);
  const { measureHeader, measureArticle, handleRest } = useReadingProgress((percentage) =>
    track(dataScrollArticle(pageData, percentage)),
  );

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

const blueBar = { headerType: HEADER_TYPE_APP_BAR };

const ACTION_BAR_ROOM = 56;

const { color } = appResources;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  loading: { position: 'absolute' },
  footer: { height: ZNKUtil.getBottomInsetHeight() + ACTION_BAR_ROOM },
});
