/*
 * Lays a rounded button with an icon and a label over the lower end of its parent, centred. The
 * holder spans the full width but takes no touches itself, so the list beside the button can still
 * be scrolled and pressed. Colour, icon, distance from the edge and the action all come from the
 * owner, who also decides when the button is there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { TextKey } from '@/localisation/i18nFacade';

interface FloatingPillProps {
  smartKey: TextKey;
  icon: ReactNode;
  backgroundColor: string;
  /** From the lower edge of the list. */
  bottom: number;
  /**
   * Passed on as it is, without any guard against repeated presses here.
   */
  onPress: () => void;
}

/** A round button over the lower end of a list. Its parent must hold the list alone. */
export const FloatingPill = ({
  smartKey,
  icon,
  backgroundColor,
  bottom,
  onPress,
}: FloatingPillProps) => (
  <View pointerEvents="box-none" style={[styles.place, { bottom }]}>
    <ZNKTouchableWrapper isFeedbackEnabled={false} onPress={onPress}>
      <View style={[styles.pill, { backgroundColor }]}>
        {icon}
        <ZNKText variant="title-3" ink="white" smartKey={smartKey} style={styles.label} />
      </View>
    </ZNKTouchableWrapper>
  </View>
);

const { elevation, spacing, typography } = appResources;
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, zIndex: 1, alignItems: 'center' },
  pill: {
    ...elevation.container,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing.s,
    paddingRight: spacing.m,
    paddingVertical: spacing.xs,
    borderRadius: 16,
  },
  label: { ...typography.weightMedium, marginLeft: spacing.xxs },
});
