import { View } from 'react-native';
import type { ViewDescriptionData } from '@/platform/viewDescription/types';
import { ViewDescription } from '@/platform/viewDescription/ViewDescription';
import { textOfNodes } from './textOfNodes';

/** Out of reach of keys and screen readers, on each platform in its own way. */
const unreachable = {
  inert: true,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const;

/** Browsers draw a button as an element that can't hold another, and get one from the overlay's own opener. */
const role = typeof document === 'undefined' ? 'button' : undefined;

/** What opens an overlay when it is pressed. The buttons inside are only looks. */
export const Trigger = ({ data }: { data?: ViewDescriptionData }) => (
  <View accessible accessibilityRole={role} accessibilityLabel={textOfNodes(data)}>
    <View {...unreachable}>
      <ViewDescription data={data} onTrack={null} />
    </View>
  </View>
);
