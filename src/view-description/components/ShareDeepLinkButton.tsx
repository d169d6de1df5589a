import { StyleSheet } from 'react-native';
import { R, ZNKButton } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { toWebLink } from '@/shared/links/productWebSite';
import { shareService } from '@/shared/links/shareService';
import { namedEntry } from './namedEntry';
import { trackClick } from './trackClick';
import { useShareIcon } from './useShareIcon';

interface ShareDeepLinkButtonProps extends NodeProps<'container' | 'shareButton'> {
  deepLink?: string;
  label?: string;
  /** Stands before the link. */
  message?: string;
  /** The name that the kit has for a variant. */
  variant?: string;
  /** One of the kit's sizes. */
  size?: string;
  tintColor?: string;
  iconPosition?: 'start' | 'end';
  /** Its click names the page that is shared. */
  trackingSpec?: { click?: Record<string, unknown> };
  /** The field in which it does. */
  idField?: string;
}

/** Shares an app link as the page that a browser can open. */
function ShareDeepLinkButton({
  deepLink = '',
  label = '',
  message = '',
  variant = 'FLOATING',
  size,
  tintColor = R.color.uiBluePrimary,
  iconPosition = 'start',
  style,
  onTrack,
  trackingSpec,
  idField = 'pageId',
}: ShareDeepLinkButtonProps) {
  const { width, height } = style.shareButton ?? {};
  const Icon = useShareIcon({ color: tintColor, width, height, style: style.shareButton });
  const share = useOpeningPress(() => {
    const id = trackingSpec?.click?.[idField];
    if (!id) return;
    shareService.share(String(id), `${message}\n${toWebLink(deepLink)}`);
    trackClick({ onTrack, trackingSpec });
  });
  const ButtonWithIcon = iconPosition === 'end' ? ZNKButton.IconEnd : ZNKButton.IconStart;
  return (
    <ButtonWithIcon
      text={label}
      accessibilityLabel={label || getText('general_button_share')}
      variant={namedEntry(ZNKButton.VARIANT, variant)}
      size={Object.values(ZNKButton.SIZE).find((known) => known === size) ?? ZNKButton.SIZE.LARGE}
      Icon={Icon}
      style={style.container}
      onPress={share}
    />
  );
}

const defaultStyles = StyleSheet.create({
  container: {
    ...R.elevation.container,
    backgroundColor: R.color.uiLightPrimary,
    margin: 4,
  },
  shareButton: { width: 20, height: 20, marginVertical: 4 },
});

export default withStyleProvider({ defaultStyles })(ShareDeepLinkButton);
