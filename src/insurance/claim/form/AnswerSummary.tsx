import { StyleSheet, View } from 'react-native';
import { AnswerRow } from '@/insurance/claim/AnswerRow';
import { PictureRow } from '@/insurance/claim/PictureRow';
import { ReadMore } from '@/insurance/claim/ReadMore';
import type { ReusableComponentAnswer } from '@/insurance/product-form/ReusableComponentAnswer';
import { appResources } from '@/kits/znk/theme/appResources';
import { describeAnswer } from './answerText';

interface AnswerSummaryProps {
  answers: readonly ReusableComponentAnswer[];
  /** The question whose answer stands above as the title. */
  sectionTitleKey?: string;
}

const SHOWN_AT_FIRST = 3;

/** What was filled in: the first answers, and the rest on request. */
export function AnswerSummary({ answers, sectionTitleKey }: AnswerSummaryProps) {
  // What was left empty takes no place among the first ones.
  const rows = answers
    .filter(({ id }) => id !== sectionTitleKey)
    .map(drawAnswer)
    .filter((row) => row !== null);
  if (rows.length === 0) return null;
  const rest = rows.slice(SHOWN_AT_FIRST);
  return (
    <View style={styles.summary}>
      {rows.slice(0, SHOWN_AT_FIRST)}
      <ReadMore>{rest.length > 0 && rest}</ReadMore>
    </View>
  );
}

function drawAnswer(answer: ReusableComponentAnswer) {
  const { id, title, type, fileAnswer = [] } = answer;
  if (type === 'FILE') {
    if (fileAnswer.length === 0) return null;
    return <PictureRow key={id} title={title} pictures={fileAnswer.map(({ url }) => url)} />;
  }
  const text = describeAnswer(answer);
  return text ? <AnswerRow key={id} title={title} answer={text} /> : null;
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  summary: {
    gap: spacing.s,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    backgroundColor: color.uiLightStain,
  },
});
