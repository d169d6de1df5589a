import { useQuery } from '@tanstack/react-query';
import { withHelpCenterFeatureControl } from '@/cx/helpCenter/withHelpCenterFeatureControl';
import { connectCxPage } from '@/cx/shared/connectCxPage';
import { DEEPLINK_HELPCENTER, PAGE_NAME } from '@/cx/shared/cxConstants';
import { type CxPageProps, withCxPage } from '@/cx/shared/withCxPage';
import { getText } from '@/localisation/i18nFacade';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { ArticleSearch } from './ArticleSearch';
import { popularKeywordsQuery } from './searchRequests';

/** Finds articles of the help center by their words. */
function SearchPage(props: CxPageProps) {
  const { lang, country } = props;
  const keywords = useQuery(popularKeywordsQuery(lang, country));
  return (
    <QueryPage queries={[keywords]}>
      {(popularKeywords) => <ArticleSearch {...props} popularKeywords={popularKeywords} />}
    </QueryPage>
  );
}

const header = {
  getFirstParams: () => ({
    pageName: PAGE_NAME.SEARCH,
    title: getText('cx_helpcenter_search_results'),
    deepLinkURL: DEEPLINK_HELPCENTER,
  }),
};

export const HelpCenterSearchPage = connectCxPage(
  wrapScreen(withCxPage(withHelpCenterFeatureControl(SearchPage), header)),
);
