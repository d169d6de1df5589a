import { ZNKSnackbarContainer } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { CopyText, type CopyTextProps } from './CopyText';
import { trackClick } from './trackClick';

/** Copies a text and says so. */
function CopyToClipboard({
  message = 'Copied to Clipboard!',
  onTrack,
  trackingSpec,
  ...rest
}: Omit<CopyTextProps, 'onCopy'>) {
  const confirm = () =>
    ZNKSnackbarContainer.show({
      message,
      duration: 3000,
      position: 'top',
      offset: ZNKUtil.getAppBarHeight(),
    });
  return (
    <CopyText {...rest} onCopy={confirm} onTrack={() => trackClick({ onTrack, trackingSpec })} />
  );
}

export default withStyleProvider()(CopyToClipboard);
