import type { ViewStyle } from 'react-native';

/** For a row that is swiped: in a browser a swipe past its end would turn the tabs around it, or leave the page. */
export const containedRow = { overscrollBehaviorX: 'contain' } as ViewStyle;
