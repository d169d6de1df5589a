import { StyleSheet, View } from 'react-native';
import { ownColors } from '@/kits/common/press/ownColors';
import { ZNKInputField, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { CHOSEN_COLOR } from './chosenColor';
import type { SurveyVerbatimOption } from './surveyService';

const MAX_LENGTH = 1000;

interface NpsVerbatimSectionProps {
  question?: string;
  verbatims?: readonly SurveyVerbatimOption[];
  selectedVerbatims: readonly string[];
  onSelectVerbatims: (values: string[]) => void;
  openEndedQuestion?: string;
  openEndedAnswer: string;
  onChangeOpenEndedAnswer: (text: string) => void;
}

/** Asks for the reasons of a score: some to choose from, and a box for the customer's own words. */
export function NpsVerbatimSection({
  question,
  verbatims = [],
  selectedVerbatims,
  onSelectVerbatims,
  openEndedQuestion,
  openEndedAnswer,
  onChangeOpenEndedAnswer,
}: NpsVerbatimSectionProps) {
  return (
    <View style={styles.section}>
      <ZNKText variant="title-2">{question}</ZNKText>
      <View style={styles.chips}>
        {verbatims.map(({ label, value }) => {
          const isChosen = selectedVerbatims.includes(value);
          const others = selectedVerbatims.filter((chosen) => chosen !== value);
          return (
            <ZNKTouchableWrapper
              key={value}
              accessibilityRole="checkbox"
              accessibilityState={{ checked: isChosen }}
              onPress={() => onSelectVerbatims(isChosen ? others : [...others, value])}
            >
              <View style={[styles.chip, isChosen && styles.chosen]}>
                <ZNKText variant="ui-small" ink={isChosen ? 'primary' : 'secondary'}>
                  {label}
                </ZNKText>
              </View>
            </ZNKTouchableWrapper>
          );
        })}
      </View>
      <View style={styles.box}>
        <ZNKInputField
          variant="MINIMAL"
          multiline
          maxLength={MAX_LENGTH}
          accessibilityLabel={openEndedQuestion}
          placeholder={openEndedQuestion}
          value={openEndedAnswer}
          onChangeText={onChangeOpenEndedAnswer}
          style={styles.input}
        />
        <ZNKText variant="ui-tiny" ink="secondary" style={styles.counter}>
          {MAX_LENGTH - openEndedAnswer.length}
        </ZNKText>
      </View>
    </View>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  section: { gap: spacing.m },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
  chip: {
    ...ownColors,
    maxWidth: '100%',
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.s,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: color.borderDivide,
    backgroundColor: color.uiLightPrimary,
  },
  chosen: { backgroundColor: CHOSEN_COLOR, borderColor: CHOSEN_COLOR },
  box: { minHeight: 150 },
  input: { minHeight: 108, textAlignVertical: 'top' },
  counter: { marginTop: spacing.xxs, textAlign: 'right' },
});
