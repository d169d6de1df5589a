import type { Area } from './Area';

export const survey: Area = {
  packageOfRoot: { SURVEY: 'survey' },
  openings: { Surveys: [{ title: 'Survey', root: 'SURVEY', isToCome: true }] },
};
