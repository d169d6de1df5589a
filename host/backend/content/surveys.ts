/*
 * Holds the surveys as a fixed table from id to banner, status and content, and gives the shape of
 * what is remembered about answers. One helper builds the bands of follow-up questions, and all
 * three surveys draw on the content written for the flight.
 */
import type { SurveyBand, SurveyContent, SurveyDetail } from '@/survey/nps/surveyService';

/** What the backend keeps of surveys while the page is open. */
export interface SurveyMemory {
  /**
   * Ids of submitted surveys, each added at most once. Readers allow for the list being absent, as
   * it is before the first submission.
   */
  answeredSurveys: string[];
}

/**
 * A value is the label in capitals, with each run of characters other than letters, digits and
 * underscores turned into one underscore: 'Easier check-in' becomes EASIER_CHECK_IN. Rewording a
 * label therefore changes its value too.
 */
const band = (question: string, openEndedQuestion: string, ...labels: string[]): SurveyBand => ({
  question,
  openEndedQuestion,
  verbatim: labels.map((label) => ({ label, value: label.toUpperCase().replace(/\W+/g, '_') })),
});

const flight: SurveyContent = {
  surveyTitle: 'Your flight to Denpasar',
  scoreQuestion: 'How likely are you to book your next flight with us?',
  isVerbatimRequired: false,
  detractor: band(
    'We are sorry to hear that. What went wrong?',
    'Tell us what we should have done',
    'Price',
    'Change of schedule',
    'Refund took too long',
    'Help was hard to reach',
    'The app',
  ),
  passive: band(
    'What would have made it a 10?',
    'What did you miss?',
    'Lower fees',
    'More airlines',
    'Easier check-in',
  ),
  promoter: band(
    'Great! What did you like best?',
    'Anything else that you liked?',
    'Price',
    'Choice of flights',
    'Quick booking',
    'Friendly help',
  ),
  endScreenTitle: 'Thank you!',
  endScreenSubtitle: 'Your answer goes straight to the people who plan what we build next.',
  genericBanner: {
    title: 'Where do you fly next?',
    body: 'Members save up to 20% on domestic flights this week.',
    deepLink: 'quorvanta://promotion/l/flight',
  },
};

/**
 * Leaves out the banner alone. The bands remain the same objects as in the flight survey, so
 * changing one in place would show in all three surveys.
 */
const { genericBanner, ...withoutBanner } = flight;

/** The surveys that links can name, by their ids. */
export const surveys: Record<string, SurveyDetail | undefined> = {
  'after-flight': { imageBanner: '/host/pictures/terraces.jpg', content: flight },
  'after-hotel': {
    imageBanner: '',
    content: {
      ...withoutBanner,
      surveyTitle: 'Your nights in Ubud',
      scoreQuestion: 'How likely are you to recommend us to friends or family?',
      isVerbatimRequired: true,
    },
  },
  answered: { status: 'ALREADY_SUBMITTED', content: withoutBanner },
};
