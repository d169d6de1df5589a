import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContactUsLinkButton } from '@/cx/contactUs/components/ContactUsLinkButton';
import { ArticleVote } from '@/cx/helpcenter-kit/ArticleVote';
import { appResources } from '@/kits/znk/theme/appResources';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import type { FeatureControl } from '@/shared/featureControl/featureControlService';
import { ArticleVoteTray } from './ArticleVoteTray';
import type { ArticleVoteResources } from './articleActions';
import type { ArticleHandlers } from './createArticleHandlers';
import { getVoteOption, getVoteQuestions } from './voteQuestions';
import type { ArticleDetailScreenState } from './withKeptArticle';

interface VoteFooterProps {
  state: ArticleDetailScreenState;
  texts: ArticleVoteResources;
  voteTray: FeatureControl;
  handlers: ArticleHandlers;
}

/** Asks whether an article has helped, and leads on who still needs help. */
export function VoteFooter({ state, texts, voteTray, handlers }: VoteFooterProps) {
  const { currentVoteType } = state;
  const openContactUs = useOpeningPress(handlers.handleContactUsOnPress);
  const feedbackOptions = useMemo(
    () => getVoteOption(texts, currentVoteType),
    [texts, currentVoteType],
  );
  return (
    <View style={styles.footer}>
      <ArticleVote
        onPress={handlers.handleVoteOnPress}
        isVotingDisabled={state.isVotingDisabled}
        earlierVote={currentVoteType}
      />
      <ContactUsLinkButton onPress={openContactUs} />
      <ArticleVoteTray
        isVisible={state.isVoteTrayVisible}
        isSubmitted={state.overrideIsSubmitted}
        voteType={currentVoteType}
        title={texts.ArticleVoteTrayTitle}
        inputFieldTitle={texts.ArticleVoteTrayInputTitle}
        inputFieldPlaceholderText={texts.ArticleVoteTrayInputPlaceholderText}
        primaryButtonText={texts.ArticleVoteTraySubmitButtonText}
        feedbackTitle={texts.ArticleVoteTrayFeedbackTitle}
        feedbackDescription={texts.ArticleVoteTrayInputFeedbackDescription}
        feedbackButtonText={texts.ArticleVoteTrayInputFeedbackButtonText}
        feedbackOptions={feedbackOptions}
        {...getVoteQuestions(voteTray)}
        onSubmit={handlers.handleVoteSubmit}
        onDismiss={handlers.handleVoteDismiss}
      />
    </View>
  );
}

const styles = StyleSheet.create({ footer: { padding: appResources.spacing.m } });
