import { View } from 'react-native';
import type { ViewDescriptionData } from '@/platform/viewDescription/types';
import { ViewDescription } from '@/platform/viewDescription/ViewDescription';

/** Keeps what lies inside from being reached by keys: in a browser these would press it. */
const inert = { inert: true };

/** What opens an overlay when it is pressed. Buttons inside it are only looks. */
export const Trigger = ({ data }: { data?: ViewDescriptionData }) => (
  <View {...inert}>
    <ViewDescription data={data} onTrack={null} />
  </View>
);
