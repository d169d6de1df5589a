import { Pressable, View } from 'react-native';
import { VisibilityMonitor } from '@/platform/visibility/VisibilityMonitor';
import { AspectRatioView } from '../widgets/AspectRatioView';
import { GoogleTagServiceSlot } from './adScripts';

interface AdSlotProps {
  adUnitId: string;
  ratio?: string;
  onSeen: () => unknown;
  onPress: () => unknown;
}

/** The place into which the ad service draws an advertisement. */
export const AdSlot = ({ adUnitId, ratio, onSeen, onPress }: AdSlotProps) => (
  // The advertisement is a link by itself.
  <Pressable
    focusable={false}
    onPress={onPress}
    style={({ pressed }) => pressed && { opacity: 0.2 }}
  >
    <VisibilityMonitor onVisibilityChange={(isVisible) => isVisible && onSeen()}>
      <AspectRatioView ratio={ratio}>
        <GoogleTagServiceSlot id={`adId-${adUnitId}`} adPathId={adUnitId} />
        <View nativeID={`adId-${adUnitId}`} />
      </AspectRatioView>
    </VisibilityMonitor>
  </Pressable>
);
