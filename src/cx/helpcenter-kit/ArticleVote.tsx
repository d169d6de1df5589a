import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { ThumbDownIcon } from '@/kits/common/pictures/ThumbDownIcon';
import { ThumbUpIcon } from '@/kits/common/pictures/ThumbUpIcon';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { VOTE } from './helpCenterKitConstants';

type Vote = (typeof VOTE)[keyof typeof VOTE];

interface ArticleVoteProps {
  onPress: (vote: Vote) => void;
  isVotingDisabled: boolean;
  /** What was chosen when the article was drawn before, as in another language. */
  earlierVote?: string;
}

const { uiGreenDark, uiBlueDark, lightPrimary, lightSecondary } = appResources.color;

/** Asks whether an article helped, and shows the answer for as long as the article is open. */
export function ArticleVote({ onPress, isVotingDisabled, earlierVote }: ArticleVoteProps) {
  const [vote, setVote] = useState(earlierVote);
  const chosenIconColor = vote === VOTE.YES ? lightPrimary : lightSecondary;

  const choose = (next: Vote) => {
    setVote(next);
    onPress(next);
  };
  const getButtonProps = (answer: Vote, Picture: ComponentType<PictureProps>, color: string) => ({
    variant: 'secondary',
    size: 'small' as const,
    disabled: isVotingDisabled,
    accessibilityState: { selected: vote === answer },
    buttonStyle: vote === answer ? filledWith(color) : undefined,
    Icon: () => <Picture width={16} height={16} accentColor={vote ? chosenIconColor : color} />,
    onPress: () => choose(answer),
  });

  return (
    <View style={styles.block}>
      <ZNKText smartKey="cx_helpcenter_article_vote_evaluation" style={styles.question} />
      <View style={styles.answers}>
        <ZNKButton.IconStart
          smartKey="cx_helpcenter_article_vote_evaluation_yes"
          {...getButtonProps(VOTE.YES, ThumbUpIcon, uiGreenDark)}
        />
        <ZNKButton.IconStart
          smartKey="cx_helpcenter_article_vote_evaluation_no"
          {...getButtonProps(VOTE.NO, ThumbDownIcon, uiBlueDark)}
        />
      </View>
    </View>
  );
}

const always = (color: string) => ({ active: color, pressed: color, disabled: color });

/** Also once nobody can vote any more, for the answer shall still be seen. */
const filledWith = (color: string) => ({
  ...appResources.style.buttonSecondary,
  buttonColors: always(color),
  textColors: always(lightPrimary),
});

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: appResources.spacing.s, padding: appResources.spacing.m },
  question: { ...appResources.typography.weightMedium, textAlign: 'center' },
  answers: { flexDirection: 'row', gap: appResources.spacing.m },
});
