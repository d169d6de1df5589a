import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { CountdownDisplay, countdownStyles } from './CountdownDisplay';
import { withCountdownTimer } from './withCountdownTimer';

/** Counts down to `endTimestamp` while the screen is in front. */
export default withStyleProvider({ defaultStyles: countdownStyles })(
  withCountdownTimer(CountdownDisplay),
);
