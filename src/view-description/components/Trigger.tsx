import { View } from 'react-native';
import { inert } from '@/kits/common/inert';
import type { ViewDescriptionData } from '@/platform/viewDescription/types';
import { ViewDescription } from '@/platform/viewDescription/ViewDescription';
import { textOfNodes } from './textOfNodes';

/** Browsers draw a button as an element that can't hold another, and get one from the overlay's own opener. */
const role = typeof document === 'undefined' ? 'button' : undefined;

/** What opens an overlay when it is pressed. The buttons inside are only looks. */
export const Trigger = ({ data }: { data?: ViewDescriptionData }) => (
  <View accessible accessibilityRole={role} accessibilityLabel={textOfNodes(data)}>
    <View {...inert}>
      <ViewDescription data={data} onTrack={null} />
    </View>
  </View>
);
