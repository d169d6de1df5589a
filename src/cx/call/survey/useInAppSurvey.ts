import { useContext, useState } from 'react';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { MinimizedCallContext } from '../MinimizedCallContext';
import type { SurveyAnswer } from '../useInAppCall';
import { type CustomerCaseSolvedStatus, OTHER_OPTION, type SurveyInAppVote } from './surveyEnums';

export interface SurveyData {
  /** The keys of the chosen options, in the order of choice. */
  notes: string[];
  caseSolved: CustomerCaseSolvedStatus | null;
  /** What the customer wrote for the option "Other". */
  feedback: string;
}

const emptySurvey: SurveyData = { notes: [], caseSolved: null, feedback: '' };

export function useInAppSurvey({ handleSubmit }: { handleSubmit: (answer: SurveyAnswer) => void }) {
  const { dispatch } = useContext(MinimizedCallContext);
  const [selectedUserVote, setSelectedUserVote] = useState<SurveyInAppVote | null>(null);
  const [surveyData, setSurveyData] = useState(emptySurvey);
  const [contentHeight, setContentHeight] = useState(0);
  const [buttonContainerHeight, setButtonContainerHeight] = useState(0);

  function handlePressVoteButton(vote: SurveyInAppVote): void {
    if (vote !== selectedUserVote) setSurveyData(emptySurvey);
    setSelectedUserVote(vote);
    // The sheet grows, and brings an option under the finger.
    noteChangeUnderFinger();
    dispatch({ isVoteSelected: true });
  }

  function handleSubmitSurvey(): void {
    if (selectedUserVote === null) return;
    const { caseSolved, feedback } = surveyData;
    const notes = surveyData.notes.map((note) =>
      note === OTHER_OPTION ? `${OTHER_OPTION} {${feedback}}` : note,
    );
    handleSubmit({ rating: selectedUserVote, text: JSON.stringify({ caseSolved, notes }) });
  }

  return {
    isSubmitButtonEnabled: selectedUserVote !== null && surveyData.notes.length > 0,
    selectedUserVote,
    surveyData,
    setSurveyData,
    contentHeight,
    setContentHeight,
    buttonContainerHeight,
    setButtonContainerHeight,
    handlePressVoteButton,
    handleSubmitSurvey,
  };
}
