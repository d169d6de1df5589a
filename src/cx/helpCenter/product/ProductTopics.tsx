import { useEffect, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { SearchLink } from '@/cx/helpCenter/SearchLink';
import { ArticleProductList } from '@/cx/helpcenter-kit/ArticleProductList';
import { HelpCenterSelfServiceButtonList } from '@/cx/helpcenter-kit/HelpCenterSelfServiceButtonList';
import { FAQ_SLUG, ROUTE_HELPCENTER_SEARCH } from '@/cx/shared/cxConstants';
import type { SortableResource } from '@/cx/shared/helpCenterResourceActions';
import { ZNKCardView, ZNKCollapsible } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { createProductHandlers } from './createProductHandlers';
import type { ProductTopicsProps } from './ProductTopicsProps';
import type { SubCategoryBlock } from './productQueries';

const FAQ_ON_CARD = 4;
const FAQ_WITH_MORE = 3;

/** The page rests before it moves to a topic, so that its sections have their places. */
const SCROLL_DELAY_MS = 500;

interface Card extends SubCategoryBlock {
  showMoreArticles?: boolean;
}

/** The first topic lies open; frequent questions follow it. */
function getCards({
  categories: [first],
  faqTitle,
  faqImage,
  faqArticles,
}: ProductTopicsProps): Card[] {
  const cards: Card[] = (first?.subCategories ?? []).map((block) => ({
    ...block,
    showMoreArticles: first.showMoreArticles,
  }));
  const articles = faqArticles.slice(0, FAQ_ON_CARD);
  if (articles.length > 0) {
    cards.push({
      slug: FAQ_SLUG,
      title: faqTitle,
      imageUrl: faqImage,
      articles,
      showMoreArticles: articles.length >= FAQ_WITH_MORE,
    });
  }
  return cards;
}

const hasTarget = ({ metadata }: SortableResource) =>
  Boolean(metadata?.deepLink || metadata?.mobileUrl);

export function ProductTopics(props: ProductTopicsProps) {
  const { product, anchor, navigation } = props;
  const cards = getCards(props);
  const sections = props.categories.slice(1);
  const linkedSlug = `${product}+${anchor}`;
  const handlers = createProductHandlers(props);
  const { scrollView, linkedSection, stay } = useLinkedSection();

  useEffect(handlers.reportLoaded, []);

  return (
    <ScrollView ref={scrollView} onTouchStart={stay} contentContainerStyle={styles.content}>
      {(cards.length > 0 || sections.length > 0) && (
        <SearchLink onPress={() => navigation.push(ROUTE_HELPCENTER_SEARCH)} />
      )}
      <HelpCenterSelfServiceButtonList
        data={props.buttons.filter(hasTarget)}
        title={getText('cx_helpcenter_self_service_title')}
        textExtractor={({ displayName = '' }) => displayName}
        iconUrlExtractor={({ iconUrl = '' }) => iconUrl}
        onPress={handlers.openSelfService}
      />
      {cards.map((card, index) => (
        <ZNKCardView key={card.slug} elevation="raised" style={index > 0 && styles.nextCard}>
          <ArticleProductList
            icon={card.imageUrl}
            title={card.title}
            articles={card.articles}
            index={index}
            showTitle
            handlePressArticle={handlers.openArticle}
            handlePressMore={card.showMoreArticles && (() => handlers.openMore(card.slug))}
          />
        </ZNKCardView>
      ))}
      {sections.map(({ slug, title, showMoreArticles, subCategories = [] }) => (
        <View key={slug} {...(slug === linkedSlug && linkedSection)}>
          <ZNKCollapsible
            headerText={title}
            isCollapsed={slug !== linkedSlug}
            onOpen={() => handlers.reportOpened(slug)}
          >
            <ZNKCardView elevation="flat">
              {subCategories.map((block, index) => (
                <ArticleProductList
                  key={block.slug}
                  icon={block.imageUrl}
                  title={block.title}
                  articles={block.articles}
                  index={index}
                  showTitle={subCategories.length > 1}
                  handlePressArticle={handlers.openArticle}
                  handlePressMore={showMoreArticles && (() => handlers.openMore(block.slug))}
                />
              ))}
            </ZNKCardView>
          </ZNKCollapsible>
        </View>
      ))}
    </ScrollView>
  );
}

/** Brings the section that a link names into view, unless the customer is faster. */
function useLinkedSection() {
  const scrollView = useRef<ScrollView>(null);
  const top = useRef<number>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stay = () => clearTimeout(timer.current);

  useEffect(() => {
    timer.current = setTimeout(() => {
      if (top.current !== undefined) scrollView.current?.scrollTo({ x: 0, y: top.current });
    }, SCROLL_DELAY_MS);
    return () => clearTimeout(timer.current);
  }, []);

  const linkedSection = {
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      top.current = nativeEvent.layout.y;
    },
  };
  return { scrollView, linkedSection, stay };
}

const styles = StyleSheet.create({
  content: { paddingBottom: appResources.spacing.m },
  nextCard: { marginTop: appResources.spacing.m },
});
