import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';

export type SumInsuredPart =
  'insuranceSpecLife' | 'insuranceSpecTermLife' | 'insuranceSpecCancerVN';

/**
 * The search with the chosen sum in one of its parts. It is a copy: a screen's own search stays as it was, else its
 * plans would load again.
 */
export const withMaximumCoverage = (
  spec: InsuranceProductSpec,
  part: SumInsuredPart,
  key: string,
): InsuranceProductSpec => ({ ...spec, [part]: { ...spec[part], maximumCoverage: key } });
