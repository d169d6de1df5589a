import { useState } from 'react';
import type { InsurancePlanDetailData } from '@/insurance/shared/insurancePlanDetail';
import { ZNKButton } from '@/kits/znk';
import { DottedLines } from './DottedLines';
import { TermLifeCard } from './TermLifeCard';

interface TermLifeCoverageExclusionProps {
  planDetailInfo: InsurancePlanDetailData;
}

/** What a plan doesn't cover: in short, or all of it. */
export function TermLifeCoverageExclusion({ planDetailInfo }: TermLifeCoverageExclusionProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const [coverage] = planDetailInfo.insurancePlanCoverageList ?? [];
  if (!coverage) return null;

  const { coverageNotCoveredLess, coverageNotCoveredMore } = coverage;
  return (
    <TermLifeCard title="ins_term_life_new_coverage_exclusion_title">
      <DottedLines lines={isExpanded ? coverageNotCoveredMore : coverageNotCoveredLess} />
      {coverageNotCoveredMore?.length ? (
        <ZNKButton
          variant={ZNKButton.VARIANT.TEXT}
          smartKey={
            isExpanded
              ? 'ins_term_life_new_coverage_exclusion_show_less'
              : 'ins_term_life_new_coverage_exclusion_show_more'
          }
          onPress={() => setIsExpanded(!isExpanded)}
        />
      ) : null}
    </TermLifeCard>
  );
}
