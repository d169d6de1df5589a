/*
 * Draws a pill with a magnifying glass and a placeholder that takes no input itself: a tap
 * anywhere on it navigates to the destination list with autoFocus set, so that typing can begin
 * there at once. Its role is therefore a link, not a search field.
 */
import { StyleSheet, View } from 'react-native';
import { SearchIcon } from '@/kits/common/pictures/SearchIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { type NavigationProps, withNavigation } from '@/shared/navigation/navigationCompat';
import { createRegionDestinationListNavigationObject } from '@/vacation/root/vacationNavigation';

interface VacationLandingSearchBoxProps extends NavigationProps {
  /**
   * Already translated by the caller, and also the only text that the link has.
   */
  placeholder: string;
}

/** Looks like a search box, and leads to the page that has one. */
export const VacationLandingSearchBox = withNavigation(
  ({ navigation, placeholder }: VacationLandingSearchBoxProps) => (
    <ZNKTouchableWrapper
      accessibilityRole="link"
      onPress={() =>
        navigation.navigate({ ...createRegionDestinationListNavigationObject({ autoFocus: true }) })
      }
    >
      <View style={styles.box}>
        <View style={styles.glass}>
          <SearchIcon width={16} height={16} accentColor={color.uiLightPrimary} />
        </View>
        <ZNKText variant="ui-tiny" ink="muted" numberOfLines={1} style={styles.text}>
          {placeholder}
        </ZNKText>
      </View>
    </ZNKTouchableWrapper>
  ),
);

const { color, spacing } = appResources;

/**
 * The glass is a circle, as its radius is half of its 32. The text takes the remaining width, so a
 * long placeholder is cut to one line instead of widening the box.
 */
const styles = StyleSheet.create({
  box: {
    width: '95%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    padding: spacing.xs,
    borderRadius: 24,
    backgroundColor: color.uiLightPrimary,
  },
  glass: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '#4BC8B0',
  },
  text: { flex: 1 },
});
