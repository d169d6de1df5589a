import { GradientFill } from '@/kits/common/GradientFill';
import type { AgentSurveyState } from './useAgentSurvey';

type SurveyGradientProps = Pick<
  AgentSurveyState,
  'gradientColors' | 'gradientStart' | 'gradientEnd'
>;

/** The colours behind a bubble's texts, which go with its rating. */
export function SurveyGradient({
  gradientColors: [from, to],
  gradientStart,
  gradientEnd,
}: SurveyGradientProps) {
  const stops = [
    { at: 0, color: from },
    { at: 1, color: to },
  ];
  return <GradientFill start={gradientStart} end={gradientEnd} stops={stops} />;
}
