import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { ZNKButton, ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface SearchKeywordsProps {
  popularKeywordList: readonly string[];
  onPress: (keyword: string) => void;
}

/** What others look for, shown while there is nothing to search by. */
export function SearchKeywords({ popularKeywordList, onPress }: SearchKeywordsProps) {
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <ZNKText variant="title-2" smartKey="cx_helpcenter_popular_keywords" style={styles.title} />
      <ZNKCardView style={styles.card}>
        {popularKeywordList.map((keyword, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a server may send a keyword twice
          <View key={index} style={styles.keyword}>
            <ZNKButton
              variant="secondary"
              text={keyword}
              testID={`button-popular-keyword-${keyword}`}
              onPress={() => {
                Keyboard.dismiss();
                onPress(keyword);
              }}
            />
          </View>
        ))}
      </ZNKCardView>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  title: { padding: appResources.spacing.m },
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: appResources.spacing.xs,
    padding: appResources.spacing.m,
    borderRadius: 0,
  },
  /** A long keyword takes a second line. */
  keyword: { maxWidth: '100%' },
});
