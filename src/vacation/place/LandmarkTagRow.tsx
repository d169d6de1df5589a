import { ScrollView, StyleSheet, View } from 'react-native';
import { ZNKBadge, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

/** What a landmark has in common with others. */
export interface LandmarkTag {
  id: string | number;
  label: string;
}

interface LandmarkTagRowProps {
  tags: LandmarkTag[];
  onPress: (tag: LandmarkTag) => void;
}

export const LandmarkTagRow = ({ tags, onPress }: LandmarkTagRowProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
    {tags.map((tag) => (
      <ZNKTouchableWrapper key={tag.id} hitSlop={HIT_SLOP} onPress={() => onPress(tag)}>
        <View>
          <ZNKBadge variant={ZNKBadge.INFO_SUBTLE} label={tag.label} />
        </View>
      </ZNKTouchableWrapper>
    ))}
  </ScrollView>
);

const { spacing } = appResources;

const HIT_SLOP = { top: spacing.s, bottom: spacing.s, left: spacing.xs, right: spacing.xs };

const styles = StyleSheet.create({
  row: { gap: spacing.m, paddingTop: spacing.s, paddingHorizontal: spacing.s },
});
