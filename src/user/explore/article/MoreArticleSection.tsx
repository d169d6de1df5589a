import { StyleSheet, View } from 'react-native';
import {
  ArticleListItem,
  type ArticleListItemData,
  findReadable,
} from '@/article-kit/ArticleListItem';
import { ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { BOOKMARK_INVENTORY_TYPE_ARTICLE } from '@/saved-items/bookmarkConstants';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import { ROUTE_ARTICLE_DETAIL } from '@/user/explore/root/userRouteNames';
import type { RelatedArticleSection } from './articleDetail';

/** What to read next. */
export function MoreArticleSection({ sectionData }: { sectionData?: RelatedArticleSection }) {
  const navigation = useNavigationCompat();
  if (!sectionData || ZNKUtil.isObjectEmpty(sectionData)) return null;

  const open = ({ id, link }: ArticleListItemData) => {
    const params = { url: link };
    // An article that lies open below is returned to. Without a name of its own it would take another one's place.
    if (id) navigation.navigate({ routeName: ROUTE_ARTICLE_DETAIL, params, key: id });
    else navigation.push(ROUTE_ARTICLE_DETAIL, params);
  };

  return (
    <>
      <View style={styles.heading}>
        <ZNKText variant="title-1" accessibilityRole="header">
          {sectionData.title}
        </ZNKText>
      </View>
      {findReadable(sectionData.items).map((item, index) => (
        <ArticleListItem
          key={item.id ?? item.link}
          data={item}
          rankPosition={index}
          productName={BOOKMARK_INVENTORY_TYPE_ARTICLE}
          onPress={open}
        />
      ))}
    </>
  );
}

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  heading: {
    minHeight: 72,
    justifyContent: 'center',
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.m,
    borderTopWidth: 8,
    borderBottomWidth: border.width.thick,
    borderColor: color.uiLightNeutral,
  },
});
