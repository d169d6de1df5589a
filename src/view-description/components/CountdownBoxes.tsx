import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { withCountdownTimer } from '@/shared/countdown/withCountdownTimer';
import { CountdownDisplay, countdownStyles } from './CountdownDisplay';

/** Counts down to `endTimestamp` while the screen is in front. */
export default withStyleProvider({ defaultStyles: countdownStyles })(
  withCountdownTimer(CountdownDisplay),
);
