import { StyleSheet, View } from 'react-native';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { TurningChevron, useChevronTurn } from '@/kits/znk/controls/TurningChevron';
import { appResources } from '@/kits/znk/theme/appResources';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';

interface ReadMoreToggleProps {
  isOpen: boolean;
  onToggle: (isOpen: boolean) => void;
  chevronSize?: number;
  testID?: string;
}

/** Shows the rest of a text or a list, and folds it away again. */
export function ReadMoreToggle({
  isOpen,
  onToggle,
  chevronSize = 16,
  testID,
}: ReadMoreToggleProps) {
  const turn = useChevronTurn(isOpen);
  return (
    <ZNKTouchableWrapper
      onPress={() => {
        // Something else takes its place, such as a button below it.
        noteChangeUnderFinger();
        onToggle(!isOpen);
      }}
      accessibilityState={{ expanded: isOpen }}
      hitSlop={spacing.xs}
      testID={testID}
    >
      <View style={styles.toggle}>
        <ZNKText
          smartKey={isOpen ? 'ins_see_less_title' : 'ins_see_more_title'}
          style={styles.text}
        />
        <TurningChevron
          turn={turn}
          width={chevronSize}
          height={chevronSize}
          accentColor={color.brandKarvelBlue}
        />
      </View>
    </ZNKTouchableWrapper>
  );
}

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.xxs,
    marginTop: spacing.xs,
  },
  text: { ...typography.uiSmall, ...typography.weightBold, color: color.brandKarvelBlue },
});
