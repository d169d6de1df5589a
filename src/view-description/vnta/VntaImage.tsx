import { TouchableOpacity } from 'react-native';
import { AppComponentMap } from '../appComponentMap';
import { vintrelEventNotifier } from '../hostProtocol/vintrelEventNotifier';

interface VntaImageProps {
  rootTag?: number;
  id?: string;
  imageUrl?: string;
  [property: string]: unknown;
}

/** A picture whose loading and taps are told to the host. */
export function VntaImage(props: VntaImageProps) {
  const { rootTag, id, imageUrl } = props;
  const notify = (interactionType: string) => {
    if (!rootTag || !id || !imageUrl) return;
    vintrelEventNotifier.onNotify(rootTag, id, interactionType, { imageUrl });
  };
  return (
    <TouchableOpacity
      accessibilityRole="imagebutton"
      activeOpacity={1}
      delayPressIn={200}
      onPress={() => notify('onImagePress')}
    >
      <AppComponentMap.Image {...props} onLoadEnd={() => notify('onImageLoaded')} />
    </TouchableOpacity>
  );
}
