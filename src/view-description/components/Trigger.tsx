import { View } from 'react-native';
import { inert } from '@/kits/common/inert';
import { isIphone } from '@/platform/phoneSystem';
import type { ViewDescriptionData } from '@/platform/viewDescription/types';
import { ViewDescription } from '@/platform/viewDescription/ViewDescription';
import { textOfNodes } from './textOfNodes';

/** What opens an overlay when it is pressed. The buttons inside are only looks. */
export const Trigger = ({ data }: { data?: ViewDescriptionData }) => (
  <View
    // Elsewhere the overlay's own opener is the button.
    {...(isIphone() && { accessible: true, accessibilityRole: 'button' })}
    accessibilityLabel={textOfNodes(data)}
    // For a name alone Android makes no view, and the opener would find none.
    collapsable={false}
  >
    <View {...inert}>
      <ViewDescription data={data} onTrack={null} />
    </View>
  </View>
);
