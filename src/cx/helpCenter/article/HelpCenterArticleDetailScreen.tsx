import { ScrollView, StyleSheet } from 'react-native';
import { useMinimizedCallUtil } from '@/cx/call/useMinimizedCallUtil';
import { withHelpCenterFeatureControl } from '@/cx/helpCenter/withHelpCenterFeatureControl';
import { ArticleLanguageSwitcher } from '@/cx/helpcenter-kit/ArticleLanguageSwitcher';
import { connectCxPage } from '@/cx/shared/connectCxPage';
import { type CxPageParams, withCxPage } from '@/cx/shared/withCxPage';
import { PageAboveKeyboard } from '@/kits/common/scroll/PageAboveKeyboard';
import { getText } from '@/localisation/i18nFacade';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { ErrorInPlace } from '@/shared/pageState/ErrorInPlace';
import { QueryPage } from '@/shared/queries/QueryPage';
import { withLoginState } from '@/shared/screens/withLoginState';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import AppViewDescription from '@/view-description/AppViewDescription';
import { ArticleOverlays } from './ArticleOverlays';
import { FormFooter } from './FormFooter';
import { helpCenterArticleComponentMap } from './helpCenterArticleComponentMap';
import { SearchWithNotices } from './SearchWithNotices';
import {
  type ArticlePageProps,
  type ArticleRouteParams,
  useHelpCenterArticleDetail,
} from './useHelpCenterArticleDetail';
import { VoteFooter } from './VoteFooter';
import { withKeptArticle } from './withKeptArticle';

/** One article of the help center, or one of its forms. */
function ArticlePage(props: ArticlePageProps) {
  const { navigation } = props;
  const page = useHelpCenterArticleDetail(props);
  const { state, handlers } = page;
  const submit = useOneAtATime(handlers.handleSubmitForm);
  useMinimizedCallUtil({ navigation });

  const languageSwitcher = page.languages.length > 1 && (
    <ArticleLanguageSwitcher
      lang={page.languages}
      selectedLang={state.selectedLang}
      title={getText('cx_helpcenter_language_switcher_title')}
      onPress={handlers.handleLanguageChange}
    />
  );

  return (
    <>
      <ArticleOverlays
        state={state}
        onCloseWebView={handlers.handleCloseWebView}
        onPressPopup={handlers.handlePopupOnPress}
      />
      <QueryPage
        queries={[page.article, page.voteTexts, page.voteTray]}
        renderError={(error, retry) => (
          <>
            {/* Leads back from a language that fails, and to a form that is begun. */}
            {languageSwitcher}
            <ErrorInPlace error={error} retry={retry} />
          </>
        )}
      >
        {({ pageType }, texts, voteTray) => (
          <PageAboveKeyboard style={styles.page}>
            <ScrollView ref={page.scrollViewRef} keyboardShouldPersistTaps="handled">
              <SearchWithNotices
                navigation={navigation}
                onPressSearch={handlers.handleSearchOnPress}
              />
              {languageSwitcher}
              <AppViewDescription
                ref={page.formRef}
                data={page.components}
                componentByName={helpCenterArticleComponentMap}
                scrollRef={page.scrollViewRef}
                track={handlers.trackFunction}
                trackAmplitude={handlers.trackAmplitude}
                onScrollTo={handlers.scrollTo}
                onOpenWebView={handlers.handleOpenWebView}
                onChange={handlers.handleFormChange}
              />
              {pageType === 'ARTICLE' ? (
                <VoteFooter state={state} texts={texts} voteTray={voteTray} handlers={handlers} />
              ) : (
                <FormFooter onSubmit={submit} />
              )}
            </ScrollView>
          </PageAboveKeyboard>
        )}
      </QueryPage>
    </>
  );
}

export const HelpCenterArticleDetailScreen = Object.assign(
  connectCxPage(
    wrapScreen(
      withKeptArticle(withLoginState()(withCxPage(withHelpCenterFeatureControl(ArticlePage)))),
    ),
  ),
  {
    trackedParams: [
      'deepLinkURL',
      'queryString',
      'product',
      'anchor',
      'category',
      'subCategory',
      'article',
      'title',
      'slug',
      'pageName',
      'statusBarStyle',
      'trackSpec',
    ] satisfies (keyof (ArticleRouteParams & CxPageParams))[],
  },
);

const styles = StyleSheet.create({ page: { backgroundColor: 'white' } });
