/** What of a home is insured. */
export const BUILDING_COVERAGE = {
  BUILDING: 'BUILDING',
  CONTENT: 'CONTENT',
  BUILDING_CONTENT: 'BUILDING_CONTENT',
} as const;

export type BuildingCoverage = keyof typeof BUILDING_COVERAGE;
