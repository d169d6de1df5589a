import type { ViewStyle } from 'react-native';

/** For a row that is swiped inside a tab: in a browser a swipe past its end would turn to the next tab. */
export const containedRow = { overscrollBehaviorX: 'contain' } as ViewStyle;
