/*
 * Draws the help center's landing page from what useHelpCenterHomePageView returns. If that gives
 * an error, a full-screen error replaces the page; otherwise a popup of products lies beside a
 * scrolled column of banner, bookings, articles, categories and contact link. As long as the hook
 * reports nothing late, the part from the categories down waits until neither articles nor
 * products are loading. Once it does report, the whole column is drawn, and the late parts stand
 * in LateRooms of fixed height. Presses go back to the hook's handlers, which change its state or
 * lead elsewhere.
 */
import { useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useMinimizedCallUtil } from '@/cx/call/useMinimizedCallUtil';
import { ContactUsLinkEntryPoint } from '@/cx/contactUs/components/ContactUsLinkEntryPoint';
import { ComcentBannerSlider } from '@/cx/contactUs/notices/ComcentBannerSlider';
import { withHelpCenterFeatureControl } from '@/cx/helpCenter/withHelpCenterFeatureControl';
import { ArticleList } from '@/cx/helpcenter-kit/ArticleList';
import { ArticleListLoading } from '@/cx/helpcenter-kit/ArticleListLoading';
import { HelpCenterCategories } from '@/cx/helpcenter-kit/HelpCenterCategories';
import { HelpCenterPopUp } from '@/cx/helpcenter-kit/HelpCenterPopUp';
import { HomepageSearchBanner } from '@/cx/helpcenter-kit/HomepageSearchBanner';
import { kitSizes } from '@/cx/helpcenter-kit/kitSizes';
import { TransactionList } from '@/cx/helpcenter-kit/TransactionList';
import { HomePageMerchandising } from '@/cx/merchandising/HomePageMerchandising';
import { connectCxPage } from '@/cx/shared/connectCxPage';
import {
  DEEPLINK_HELPCENTER,
  FEATURE_HC_IMPORTANT_NOTICE,
  PAGE_NAME,
} from '@/cx/shared/cxConstants';
import type { HelpCenterProduct } from '@/cx/shared/productListQuery';
import helpcenter from '@/cx/shared/res/helpcenter.webp';
import { withCxPage } from '@/cx/shared/withCxPage';
import { SearchIcon } from '@/kits/common/pictures/SearchIcon';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { useFeatureFlag } from '@/shared/featureControl/useFeatureFlag';
import { FullScreenError } from '@/shared/pageState/FullScreenError';
import { withLoginState } from '@/shared/screens/withLoginState';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { LateRoom } from './LateRoom';
import { type HomePageProps, useHelpCenterHomePageView } from './useHelpCenterHomePageView';

/**
 * Shared by the popup and the categories, and kept outside the component so that both get the same
 * function on each render. The default fills in for undefined only.
 */
const getImageUrl = ({ imageUrl = '' }: HelpCenterProduct) => imageUrl;
const getLabel = ({ title }: HelpCenterProduct) => title;

/** As high as most customers' answers are. */
const rooms = { bookings: 448, popularArticles: 432, articles: 304, products: 384 };

/** Where customers look for an answer: by a search, by their bookings or by product. */
function HomePage(props: HomePageProps) {
  const { navigation } = props;
  const page = useHelpCenterHomePageView(props);
  const { productsList, transactionListResult, isDefaultFaq, handlePressProduct } = page;
  // late is undefined until the wait in useLateParts has run out, and then LateRoom returns its
  // children bare. Once set it stays as it is while the page is mounted, so a room doesn't vanish
  // merely because its content has come.
  const { isShowFaq, areArticlesLoading, areProductsLoading, late } = page;
  // What has failed, come to nothing or been folded leaves no hole.
  const needArticlesRoom = isShowFaq && (areArticlesLoading || page.faqList.length > 0);
  // While the request runs, products may still come, so the room is held. If it then fails,
  // productsList is empty and areProductsLoading false: this turns false, isLate with it, and the
  // 384 high room is given up.
  const needProductsRoom = areProductsLoading || productsList.length > 0;
  const notices = useFeatureFlag(FEATURE_HC_IMPORTANT_NOTICE);
  const openContactUs = useOpeningPress(page.handleClickContactUs);
  // The hooks, the memo below included, stand above the error return. React needs the same hooks
  // in the same order on each render, and page.error can come and go between two of them.
  useMinimizedCallUtil({ navigation });

  // The banner takes each booking wrapped: [a, b] becomes [{ bookingData: a }, { bookingData: b
  // }]. The memo keeps that array the same until the transactions change; an empty list keeps it
  // too, as the hook then returns one constant array.
  const bookings = useMemo(
    () => transactionListResult.map((bookingData) => ({ bookingData })),
    [transactionListResult],
  );

  // Set only when each request that was to run has failed: three when logged out, four when logged
  // in. If just one fails, the page still shows what the others brought.
  if (page.error) return <FullScreenError error={page.error} retry={page.handleRetry} />;
  // Of the two nested LateRooms at most one has a fixed height, since the hook never reports
  // bookings and articles late together. If the bookings are late, the outer room is 448 high and
  // takes cards and articles in; if folding or an empty list leaves no articles to show, it has no
  // height and fits the cards. If only the articles are late, the cards stand free and the inner
  // room is 304 high, or 432 for the popular ones.
  return (
    <>
      <HelpCenterPopUp
        visibility={page.popupShow}
        data={productsList}
        title={getText('cx_helpcenter_explore_by_category_others')}
        imageUrlExtractor={getImageUrl}
        labelExtractor={getLabel}
        onClose={() => page.handlePopupProduct(false)}
        onPressProduct={(item) => handlePressProduct(item, true)}
      />
      <ScrollView contentContainerStyle={styles.content}>
        {/* Notices come late: the banner gives them room of its own. */}
        <View style={styles.top}>
          <ComcentBannerSlider
            isBackgroundColorTransparent
            navigation={navigation}
            transactionList={bookings}
          />
          <HomepageSearchBanner
            imageBanner={helpcenter}
            imageIcon={<SearchIcon />}
            placeholder={getText('cx_helpcenter_search_box_placeholder')}
            onPressSearch={page.handlePressSearch}
          />
        </View>
        <LateRoom
          isLate={late?.bookings}
          height={needArticlesRoom ? rooms.bookings : undefined}
          isLoading={isDefaultFaq && areArticlesLoading}
        >
          {!isDefaultFaq && (
            <View style={styles.transactions}>
              <TransactionList
                data={transactionListResult}
                onPress={page.handleOnPressLastTransaction}
                onViewableItemsChanged={page.handleOnViewableItemsChangedLastTransaction}
              />
            </View>
          )}
          <LateRoom
            isLate={late?.articles && needArticlesRoom}
            height={isDefaultFaq ? rooms.popularArticles : rooms.articles}
            isLoading={areArticlesLoading}
          >
            {/* The placeholder below the bookings is another than the one before them. */}
            {areArticlesLoading && <ArticleListLoading key={String(isDefaultFaq)} />}
            {!areArticlesLoading && isShowFaq && page.faqList.length > 0 && (
              <ArticleList
                isDefaultFaq={isDefaultFaq}
                faqList={page.faqList}
                title={getText(
                  isDefaultFaq
                    ? 'cx_helpcenter_faq_section_title'
                    : 'cx_helpcenter_articles_related',
                )}
                otherProblem={getText('cx_helpcenter_other_problem')}
                onPressArticle={page.handlePressArticle}
                onPressOtherArticle={page.handlePressOtherArticle}
              />
            )}
          </LateRoom>
        </LateRoom>
        {(late || (!areArticlesLoading && !areProductsLoading)) && (
          <>
            <LateRoom
              isLate={late?.products && needProductsRoom}
              height={rooms.products}
              isLoading={areProductsLoading}
            >
              <HelpCenterCategories
                data={productsList}
                title={getText('cx_helpcenter_explore_by_category_title')}
                imageUrlExtractor={getImageUrl}
                labelExtractor={getLabel}
                onPressViewAll={() => page.handlePopupProduct(true)}
                onPressProduct={(item) => handlePressProduct(item)}
              />
            </LateRoom>
            <HomePageMerchandising feature={notices} />
            <ContactUsLinkEntryPoint
              title={getText('cx_helpcenter_contact_us_entry_point_title')}
              linkText={getText('cx_helpcenter_contact_us_entry_point_button')}
              onPress={openContactUs}
            />
          </>
        )}
      </ScrollView>
    </>
  );
}

/** The same for the page's two forms. */
const header = {
  // A function, so that getText runs when the parameters are asked for and not while the module
  // loads.
  getFirstParams: () => ({
    pageName: PAGE_NAME.HOMEPAGE,
    title: getText('cx_helpcenter_header_title'),
    deepLinkURL: DEEPLINK_HELPCENTER,
  }),
};

/**
 * Read from the inside out: the feature control is nearest to HomePage, connectCxPage the
 * outermost. HomePage depends on what stands around it for isLoggedIn, lang and country, which its
 * hook reads from the props.
 */
export const HelpCenterHomePage = connectCxPage(
  wrapScreen(withLoginState()(withCxPage(withHelpCenterFeatureControl(HomePage), header))),
);

/**
 * May stand below HomePage, because the component reads styles only when it renders, after the
 * whole module has run.
 */
const { spacing } = appResources;
const styles = StyleSheet.create({
  content: { paddingBottom: spacing.m },
  top: { height: kitSizes.bannerHeight },
  transactions: { marginTop: spacing.m },
});
