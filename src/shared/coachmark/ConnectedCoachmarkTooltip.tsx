import { CoachmarkTooltip, type CoachmarkTooltipProps } from './CoachmarkTooltip';
import { useCoachmarkKey } from './useCoachmarkKey';

interface ConnectedCoachmarkTooltipProps
  extends Omit<CoachmarkTooltipProps, 'tooltipHasAppeared' | 'dismissTooltip'> {
  tooltipKey: string;
}

/** A tooltip that doesn't come back once the traveller has dismissed it. */
export function ConnectedCoachmarkTooltip({
  tooltipKey,
  ...props
}: ConnectedCoachmarkTooltipProps) {
  const { hasAppeared, dismiss } = useCoachmarkKey(tooltipKey);
  return <CoachmarkTooltip {...props} tooltipHasAppeared={hasAppeared} dismissTooltip={dismiss} />;
}
