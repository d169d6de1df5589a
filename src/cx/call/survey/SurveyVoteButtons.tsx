import { View } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { KZText } from '@/kits/kz';
import { createThemedStyles } from '@/kits/kz/theme/createThemedStyles';
import { SurveyInAppVote } from './surveyEnums';

interface SurveyVoteButtonsProps {
  poorLabel?: string;
  goodLabel?: string;
  selectedUserVote: SurveyInAppVote | null;
  onPressVoteButton: (vote: SurveyInAppVote) => void;
}

const votes = [
  { vote: SurveyInAppVote.Good, name: 'up', emoji: '👍', ink: 'KZStyleTextInkHighlight' },
  { vote: SurveyInAppVote.Poor, name: 'down', emoji: '👎', ink: 'KZStyleTextInkHighlightRed' },
] as const;

export function SurveyVoteButtons({
  poorLabel,
  goodLabel,
  selectedUserVote,
  onPressVoteButton,
}: SurveyVoteButtonsProps) {
  const styles = useStyles();
  return (
    <View testID="frame-survey-tray-vote" accessibilityRole="radiogroup" style={styles.row}>
      {votes.map(({ vote, name, emoji, ink }) => {
        const label = vote === SurveyInAppVote.Good ? goodLabel : poorLabel;
        const isChosen = vote === selectedUserVote;
        return (
          <PressArea
            key={name}
            accessibilityRole="radio"
            accessibilityLabel={label || emoji}
            accessibilityState={{ checked: isChosen }}
            onPress={() => onPressVoteButton(vote)}
            testID={`button-vote-thumbs-${name}`}
            style={[styles.button, isChosen && styles[`${name}Chosen`], styles[name]]}
          >
            <KZText
              variant="titleHero"
              style={styles.emoji}
              testID={`label-vote-thumbs-${name}-emoji`}
            >
              {emoji}
            </KZText>
            <KZText ink={ink} testID={`label-vote-thumbs-${name}`}>
              {label}
            </KZText>
          </PressArea>
        );
      })}
    </View>
  );
}

const useStyles = createThemedStyles((tokens, { KZBorder, KZSize }) => {
  const radius = KZSize.xl3 / 2;
  return {
    row: { flexDirection: 'row', width: '100%' },
    button: {
      flex: 1,
      alignItems: 'center',
      paddingVertical: KZSize.lg,
      borderWidth: KZBorder.width.thick,
      borderColor: tokens.KZStyleLineBordercolorBold,
    },
    up: {
      borderTopLeftRadius: radius,
      borderBottomLeftRadius: radius,
      borderRightColor: tokens.KZStyleLineBordercolorSubtle,
    },
    down: { borderTopRightRadius: radius, borderBottomRightRadius: radius, borderLeftWidth: 0 },
    upChosen: {
      backgroundColor: tokens.KZStyleSurfaceBgcolorHighlight,
      borderColor: tokens.KZStyleLineBordercolorFocus,
    },
    downChosen: {
      backgroundColor: tokens.KZUiBadgeBgcolorRed,
      borderColor: tokens.KZStyleLineBordercolorError,
    },
    emoji: { marginBottom: KZSize.sm },
  } as const;
});
