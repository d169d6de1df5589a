import { StyleSheet, View } from 'react-native';
import { ZNKImage, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { SearchSuggestion } from '@/user/explore/article/articleFeed';
import { parseDate } from '@/user/explore/home/components/parseDate';

interface ArticleSuggestionProps {
  data: SearchSuggestion;
  onPress: (url?: string) => void;
}

/** An article that fits what is being typed. */
export const ArticleSuggestion = ({
  data: { label, url, extras = {} },
  onPress,
}: ArticleSuggestionProps) => (
  <ZNKTouchableWrapper onPress={() => onPress(url)}>
    <View style={styles.row}>
      <ZNKImage source={{ uri: extras.image }} style={styles.image} />
      <View style={styles.texts}>
        <ZNKText variant="ui-small" numberOfLines={2} style={styles.label}>
          {label}
        </ZNKText>
        <ZNKText variant="ui-tiny" ink="secondary" numberOfLines={1}>
          {`${extras.authorName ?? ''} · ${parseDate(extras.publishedDate)}`}
        </ZNKText>
      </View>
    </View>
  </ZNKTouchableWrapper>
);

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, paddingVertical: spacing.xxs },
  image: {
    width: 32,
    height: 32,
    borderRadius: border.radius.default,
    backgroundColor: color.uiLightNeutral,
  },
  texts: { flex: 1 },
  label: typography.weightBold,
});
