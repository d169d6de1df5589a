import { View } from 'react-native';
import { ZNKButton } from '@/kits/znk';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { namedEntry } from './namedEntry';
import { openDeepLink } from './openDeepLink';
import { roomFor } from './roomFor';

interface DeepLinkButtonProps extends NodeProps {
  label?: string;
  deepLink?: string;
  /** The names that the kit has for its variants and sizes. */
  variant?: string;
  size?: string;
  onPress?: (link: string) => void;
}

export function DeepLinkButton({
  id,
  label,
  deepLink,
  variant,
  size,
  onPress,
  onTrack,
  style,
}: DeepLinkButtonProps) {
  const open = useOpeningPress(() => {
    openDeepLink('DeepLinkButton', { id, deepLink, onPress });
    onTrack?.('click', { deepLink });
  });
  return (
    <View style={roomFor(label)}>
      <ZNKButton
        text={label}
        variant={namedEntry(ZNKButton.VARIANT, variant)}
        size={namedEntry(ZNKButton.SIZE, size)}
        style={style.container}
        onPress={open}
      />
    </View>
  );
}

export default withStyleProvider()(DeepLinkButton);
