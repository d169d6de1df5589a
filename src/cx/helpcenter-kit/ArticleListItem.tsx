import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface Article {
  title: string;
  slug: string;
  /** Its place among the articles. */
  articleOrder: number;
}

interface ArticleListItemProps {
  article: Article;
  onPress: (slug: string, articleOrder: number) => void;
}

/** A plain row with the title of an article. */
export const ArticleListItem = memo(function ArticleListItem({
  article: { title, slug, articleOrder },
  onPress,
}: ArticleListItemProps) {
  const { lightPrimary } = useTheme();
  return (
    <ZNKTouchableWrapper onPress={() => onPress(slug, articleOrder)}>
      <View style={[styles.row, { backgroundColor: lightPrimary }]}>
        <ZNKText variant="title-3" style={styles.title}>
          {title}
        </ZNKText>
      </View>
    </ZNKTouchableWrapper>
  );
});

const styles = StyleSheet.create({
  row: {
    padding: appResources.spacing.m,
    borderBottomWidth: appResources.border.width.thin,
    borderBottomColor: appResources.color.uiLightSecondary,
  },
  title: { color: appResources.color.uiBluePrimary },
});
