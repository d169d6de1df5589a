import { Easing } from 'react-native';
import type { Curve } from './kzTokens';

/** What an animation takes as its `easing`. */
export const easingOf = ({ x1, y1, x2, y2 }: Curve) => Easing.bezier(x1, y1, x2, y2);
