import { type ShareContent, StyleSheet, View } from 'react-native';
import { R, ZNKButton } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { namedEntry } from './namedEntry';
import { roomFor } from './roomFor';
import { shareContent } from './shareContent';
import { useShareIcon } from './useShareIcon';

interface ShareButtonProps extends NodeProps<'container' | 'shareButton'> {
  label?: string;
  /** The name that the kit has for a variant. */
  variant?: string;
  tintColor?: string;
  deepLink?: string;
  /** Shared in place of the link. */
  content?: Partial<ShareContent>;
}

export function ShareButton({
  label,
  variant,
  tintColor = R.color.uiLightPrimary,
  deepLink = '',
  content,
  style,
  onTrack,
}: ShareButtonProps) {
  const { width, height } = style.shareButton ?? {};
  const Icon = useShareIcon({ color: tintColor, width, height });
  const share = useOpeningPress(() => {
    onTrack?.('click');
    shareContent({ message: deepLink, ...content });
  });
  return (
    <View style={roomFor(label)}>
      <ZNKButton.IconStart
        text={label}
        accessibilityLabel={label || getText('general_button_share')}
        variant={namedEntry(ZNKButton.VARIANT, variant)}
        Icon={Icon}
        style={style.container}
        onPress={share}
      />
    </View>
  );
}

const defaultStyles = StyleSheet.create({
  container: { flexDirection: 'row' },
  shareButton: { width: 20, height: 20 },
});

export default withStyleProvider({ defaultStyles })(ShareButton);
