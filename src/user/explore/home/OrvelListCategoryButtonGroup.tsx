import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GridIcon } from '@/kits/common/pictures/GridIcon';
import { LineIcon } from '@/kits/common/pictures/LineIcon';
import { PlaceIcon } from '@/kits/common/pictures/PlaceIcon';
import { mouseDrag } from '@/kits/common/scroll/mouseDrag';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { CategoryMenuGroup } from '@/user/explore/article/articleFeed';
import { getCategorySlug } from './components/categorySlug';

/** Fewer don't fill a row. */
const FEWEST_GROUPS = 4;
/** Where a group would get less of the row, in points, the row scrolls. */
const LEAST_SHARE = 80;
/** As many are seen of a row that scrolls: half a button tells that there are more. */
const SEEN_GROUPS = 3.5;

interface OrvelListCategoryButtonGroupProps {
  data?: CategoryMenuGroup[];
  onPress: (group: CategoryMenuGroup) => void;
}

/** A button for each group of categories, side by side. */
export function OrvelListCategoryButtonGroup({
  data = [],
  onPress,
}: OrvelListCategoryButtonGroupProps) {
  const screen = useWindowDimensions();
  if (data.length < FEWEST_GROUPS) return null;
  // A button without a name leads nobody anywhere.
  const groups = data.filter(({ groupTitle }) => groupTitle);
  const share = screen.width / groups.length;
  const width = share < LEAST_SHARE ? screen.width / SEEN_GROUPS : share;
  return (
    <ScrollView
      {...mouseDrag}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {groups.map((group) => (
        <View key={group.groupTitle} style={[styles.item, { width }]}>
          <ZNKTouchableWrapper accessibilityLabel={group.groupTitle} onPress={() => onPress(group)}>
            <View style={styles.circle}>
              {pictures[getCategorySlug(group.categories?.[0]?.url)] ?? general}
            </View>
          </ZNKTouchableWrapper>
          <ZNKText variant="ui-tiny" ink="secondary" style={styles.title}>
            {group.groupTitle}
          </ZNKText>
        </View>
      ))}
    </ScrollView>
  );
}

const { color, elevation, spacing, typography } = appResources;
const look = { width: 20, height: 20, accentColor: color.uiBluePrimary };

const general = <GridIcon {...look} />;

/** By the group's first category. */
const pictures: Record<string, typeof general | undefined> = {
  destinations: <PlaceIcon {...look} />,
  // A fork and a knife.
  culinary: <LineIcon {...look} path="M5 3v5a3 3 0 0 0 6 0V3M8 3v18M18 21V3c-3 2-4 5-4 9h4" />,
  // A mountain under the sun.
  activities: <LineIcon {...look} path="M2 20l7-12 4 7 2.5-4L22 20zM17 6.5h.01" />,
};

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { paddingTop: spacing.m },
  item: { alignItems: 'center', gap: spacing.xs },
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: color.uiLightPrimary,
    ...elevation.raised,
  },
  title: { ...typography.weightBold, alignSelf: 'stretch', textAlign: 'center' },
});
