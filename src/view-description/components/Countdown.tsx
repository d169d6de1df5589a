import { ZNKTimeUtil } from '@/kits/znk/support/ZNKTimeUtil';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { CountdownDisplay, countdownStyles } from './CountdownDisplay';

/** Counts down to `endTimestamp`. */
export default withStyleProvider({ defaultStyles: countdownStyles })(
  ZNKTimeUtil.withTimerSecondInterval(CountdownDisplay),
);
