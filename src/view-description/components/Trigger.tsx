import { View } from 'react-native';
import { isWeb } from '@/platform/operatingSystem';
import type { ViewDescriptionData } from '@/platform/viewDescription/types';
import { ViewDescription } from '@/platform/viewDescription/ViewDescription';
import { textOfNodes } from './textOfNodes';

/** Out of reach of keys and screen readers, on each platform in its own way. */
const unreachable = {
  inert: true,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const;

/** What opens an overlay when it is pressed. The buttons inside are only looks. */
export const Trigger = ({ data }: { data?: ViewDescriptionData }) => (
  <View
    accessible
    accessibilityRole={isWeb() ? undefined : 'button'}
    accessibilityLabel={textOfNodes(data)}
  >
    <View {...unreachable}>
      <ViewDescription data={data} onTrack={null} />
    </View>
  </View>
);
