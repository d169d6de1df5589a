import { StyleSheet, View } from 'react-native';
import { useTheme, ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { ArticleDrillDown } from './ArticleDrillDown';
import type { ArticleDrillDownItem } from './ArticleProductList';
import { kitSizes } from './kitSizes';

interface ArticleListProps {
  /** Called with the place too, from 1. */
  onPressArticle: (slug: string, position: number) => void;
  faqList: readonly ArticleDrillDownItem[];
  /** False: the articles belong to the transaction above them. */
  isDefaultFaq?: boolean;
  isShowOtherProblem?: boolean;
  onPressOtherArticle?: () => void;
  title?: string;
  otherProblem?: string;
}

const getRowLabel = (position: number) => `PopularItemList_${position}`;

/** The articles that answer most customers, or those about a transaction. */
export function ArticleList({
  onPressArticle,
  faqList = [],
  isDefaultFaq = true,
  isShowOtherProblem = false,
  onPressOtherArticle,
  title = '',
  otherProblem = '',
}: ArticleListProps) {
  const { lightPrimary } = useTheme();
  return (
    <View style={articleListStyles.frame}>
      {!isDefaultFaq && (
        <View
          testID="article-list-pointer"
          style={[styles.pointer, { borderBottomColor: lightPrimary }]}
        />
      )}
      <ZNKCardView style={styles.card}>
        <ZNKText variant="title-2" style={styles.title}>
          {title}
        </ZNKText>
        {faqList.map((article, index) => (
          <ArticleDrillDown
            // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place in the list
            key={index}
            smartKey={{ cellText: article.title, accessibilityLabel: getRowLabel(index + 1) }}
            onPress={() => onPressArticle(article.slug, index + 1)}
          />
        ))}
        {(!isDefaultFaq || isShowOtherProblem) && (
          <ArticleDrillDown
            cellText={otherProblem}
            smartKey={{ accessibilityLabel: getRowLabel(faqList.length + 1) }}
            onPress={() => onPressOtherArticle?.()}
          />
        )}
      </ZNKCardView>
    </View>
  );
}

export const articleListStyles = StyleSheet.create({
  frame: { marginTop: appResources.spacing.m, marginHorizontal: appResources.spacing.m },
});

const styles = StyleSheet.create({
  /** Two see-through borders leave a triangle of the third. */
  pointer: {
    width: 0,
    height: 0,
    marginTop: -appResources.spacing.xxs,
    marginLeft: kitSizes.pointerOffset,
    borderBottomWidth: 9,
    borderLeftWidth: 9,
    borderRightWidth: 9,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  card: { paddingHorizontal: appResources.spacing.m },
  title: { marginTop: appResources.spacing.m },
});
