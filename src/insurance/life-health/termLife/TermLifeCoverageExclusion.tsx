import { useState } from 'react';
import type { InsurancePlanDetailData } from '@/insurance/shared/insurancePlanDetail';
import { ZNKButton } from '@/kits/znk';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { DottedLines } from './DottedLines';
import { TermLifeCard } from './TermLifeCard';

interface TermLifeCoverageExclusionProps {
  planDetailInfo: InsurancePlanDetailData;
}

/** What a plan doesn't cover: in short, or all of it. */
export function TermLifeCoverageExclusion({ planDetailInfo }: TermLifeCoverageExclusionProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const [coverage] = planDetailInfo.insurancePlanCoverageList ?? [];
  const { coverageNotCoveredLess: inShort = [], coverageNotCoveredMore: whole = [] } =
    coverage ?? {};
  if (inShort.length + whole.length === 0) return null;

  // A plan that was chosen since may have no more than the short list.
  const isWhole = isExpanded && whole.length > 0;
  return (
    <TermLifeCard title="ins_term_life_new_coverage_exclusion_title">
      <DottedLines lines={isWhole ? whole : inShort} />
      {whole.length > 0 && (
        <ZNKButton
          variant={ZNKButton.VARIANT.TEXT}
          smartKey={
            isWhole
              ? 'ins_term_life_new_coverage_exclusion_show_less'
              : 'ins_term_life_new_coverage_exclusion_show_more'
          }
          onPress={() => {
            // What lies below moves to where a second tap goes.
            noteChangeUnderFinger();
            setIsExpanded(!isWhole);
          }}
        />
      )}
    </TermLifeCard>
  );
}
