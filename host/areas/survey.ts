/*
 * Opens surveys by link, each path standing for another state of a survey: open, answered or over.
 * Parameters such as `utmSource` and `id` travel in the query of the path.
 */
import type { Area, Opening } from './Area';

const opening = (title: string, path: string): Opening => ({
  title,
  root: 'SURVEY',
  deepLink: `quorvanta://survey/${path}`,
});

export const survey: Area = {
  packageOfRoot: { SURVEY: 'survey' },
  openings: {
    Surveys: [
      opening('After a flight', 'after-flight?s_mb=MB-7Q2X&utmSource=mail'),
      opening('A reason is required', 'after-hotel'),
      opening('Answered already', 'answered'),
      opening('A survey that is over', 'over'),
      opening('About customer service', 'cs-survey?id=4711'),
    ],
  },
};
