import { StyleSheet, View } from 'react-native';
import { inert } from '@/kits/common/inert';
import { SearchIcon } from '@/kits/common/pictures/SearchIcon';
import { ZNKInputField, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface OrvelSearchBarProps {
  placeholder?: string;
  onFocus: () => void;
}

/** Looks like a search field, and leads to the page that has one. */
export const OrvelSearchBar = ({ placeholder, onFocus }: OrvelSearchBarProps) => (
  <View style={styles.band}>
    <View {...inert}>
      <ZNKInputField
        variant={ZNKInputField.VARIANT_STANDARD}
        value=""
        placeholder={placeholder}
        iconLeft={<SearchIcon accentColor={color.uiDarkSecondary} />}
      />
    </View>
    <ZNKTouchableWrapper accessibilityLabel={placeholder} onPress={onFocus}>
      <View style={styles.touchLayer} />
    </ZNKTouchableWrapper>
  </View>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  band: {
    height: 56,
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
    backgroundColor: color.brandKarvelBlue,
  },
  touchLayer: { position: 'absolute', top: 6, right: spacing.m, left: spacing.m, height: 44 },
});
