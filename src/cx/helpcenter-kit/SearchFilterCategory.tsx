import { useMemo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ZNKButton } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { searchBandStyles } from './SearchBar';

export interface SearchResultCategory {
  /** "all", in whatever letters, stands for every category. */
  title: string;
  /** How many results it has. */
  count: number | string;
  categoryPopularity: number | string;
}

interface SearchFilterCategoryProps<Category> {
  data: readonly Category[];
  activeCategory: string;
  allCategoryText: string;
  onPress: (title: string) => void;
}

const largestFirst = (a: number, b: number) => Number(a < b) - Number(a > b);

/** Puts the category with the most results first, and of two with as many the more popular one. */
export function compareSearchCategory(a: SearchResultCategory, b: SearchResultCategory): number {
  const [countOfA, countOfB] = [Number(a.count), Number(b.count)];
  return countOfA === countOfB
    ? largestFirst(Number(a.categoryPopularity), Number(b.categoryPopularity))
    : largestFirst(countOfA, countOfB);
}

/** Buttons that narrow the search results down to a category. */
export function SearchFilterCategory<Category extends SearchResultCategory>({
  data,
  activeCategory,
  allCategoryText,
  onPress,
}: SearchFilterCategoryProps<Category>) {
  const categories = useMemo(() => [...data].sort(compareSearchCategory), [data]);
  return (
    <View style={styles.band}>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
        data={categories}
        renderItem={({ item: { title } }) => {
          const name = title.toLowerCase();
          const isActive = name === activeCategory.toLowerCase();
          return (
            <ZNKButton
              variant={isActive ? 'primary' : 'secondary'}
              text={name === 'all' ? allCategoryText : title}
              accessibilityState={{ selected: isActive }}
              onPress={() => onPress(title)}
            />
          );
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { backgroundColor: searchBandStyles.band.backgroundColor },
  list: {
    gap: appResources.spacing.xs,
    paddingHorizontal: appResources.spacing.m,
    paddingTop: appResources.spacing.xxs,
    paddingBottom: appResources.spacing.m,
  },
});
