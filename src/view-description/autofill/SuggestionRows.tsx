import { FlatList, StyleSheet, View } from 'react-native';
import { R } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { AutofillListRow } from './AutofillListRow';
import type { Suggestions } from './useSuggestions';

const LIST_HEIGHT = ZNKUtil.getScreenHeight() / 4;

const Separator = () => <View style={styles.separator} />;

/** The list as it is drawn. Without suggestions it takes no room. */
export function SuggestionRows({ suggestions, keyword, onItemPress, listProps }: Suggestions) {
  return (
    <View style={styles.box}>
      <FlatList
        keyboardShouldPersistTaps="always"
        // Inside a screen of the host that scrolls.
        nestedScrollEnabled
        {...listProps}
        data={suggestions}
        extraData={keyword}
        keyExtractor={(_, position) => String(position)}
        renderItem={({ item }) => (
          <AutofillListRow {...item.picker} keyword={keyword} onPress={() => onItemPress?.(item)} />
        )}
        ItemSeparatorComponent={Separator}
        style={{ height: suggestions.length > 0 ? LIST_HEIGHT : 0 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...R.elevation.float, backgroundColor: R.color.uiLightNeutral },
  separator: { height: R.border.width.thick, backgroundColor: R.color.borderSubtle },
});
