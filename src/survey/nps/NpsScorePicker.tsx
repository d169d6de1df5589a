import { StyleSheet, View } from 'react-native';
import { ownColors } from '@/kits/common/press/ownColors';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { CHOSEN_COLOR } from './chosenColor';

const SCORES = Array.from({ length: 11 }, (_, score) => score);

interface NpsScorePickerProps {
  /** What the scores answer, for screen readers. */
  question?: string;
  selectedScore?: number;
  setScore: (score: number) => void;
}

export const NpsScorePicker = ({ question, selectedScore, setScore }: NpsScorePickerProps) => (
  <View>
    <View accessibilityRole="radiogroup" accessibilityLabel={question} style={styles.row}>
      {SCORES.map((score) => {
        const isChosen = score === selectedScore;
        return (
          <ZNKTouchableWrapper
            key={score}
            accessibilityRole="radio"
            accessibilityState={{ checked: isChosen }}
            accessibilityLabel={String(score)}
            hitSlop={{ top: spacing.xs, bottom: spacing.xs }}
            onPress={() => setScore(score)}
          >
            <View style={[styles.box, isChosen && styles.chosen]}>
              <ZNKText
                // Eleven boxes in a row have no room for larger ones: the 10 would break, and look like a 1.
                allowFontScaling={false}
                ink={isChosen ? 'primary' : 'primary-interactive'}
                style={styles.number}
              >
                {score}
              </ZNKText>
            </View>
          </ZNKTouchableWrapper>
        );
      })}
    </View>
    <View style={[styles.row, styles.ends]}>
      <ZNKText variant="title-3" ink="warning">
        Very Unlikely
      </ZNKText>
      <ZNKText variant="title-3" ink="positive">
        Very Likely
      </ZNKText>
    </View>
  </View>
);

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  ends: { marginTop: spacing.xs },
  box: {
    ...ownColors,
    width: '8%',
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: border.radius.default,
    backgroundColor: color.uiLightStain,
  },
  chosen: { backgroundColor: CHOSEN_COLOR },
  number: typography.weightBold,
});
