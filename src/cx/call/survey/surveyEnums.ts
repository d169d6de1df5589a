export enum SurveyInAppVote {
  Good = 1,
  Poor = -1,
}

export enum CustomerCaseSolvedStatus {
  Solved = 'SOLVED',
  NotSolved = 'NOT_SOLVED',
  Ongoing = 'ONGOING',
}

/** The option that the customer words. */
export const OTHER_OPTION = 'Other';
