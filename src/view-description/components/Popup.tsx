import { StyleSheet } from 'react-native';
import { ZNKModal, ZNKPopup } from '@/kits/znk';
import { TrayOpener } from '@/kits/znk/overlays/TrayOpener';
import type { NodeProps, ViewDescriptionData } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { HiddenNodes } from './HiddenNodes';
import { readNumber } from './readNumber';
import { Trigger } from './Trigger';
import { useOverlay } from './useOverlay';

interface PopupProps extends NodeProps<'container' | 'content'> {
  trigger?: ViewDescriptionData;
  title?: string;
  /** The address of a picture at the top of the card. */
  headerImage?: string;
  showCloseButton?: boolean;
}

/** Keeps its content on a card above the page, behind a press on its trigger. */
function Popup({
  trigger,
  title,
  headerImage,
  showCloseButton = true,
  style,
  onTrack,
  children,
}: PopupProps) {
  const { isVisible, open, close } = useOverlay(onTrack);
  return (
    <>
      {!isVisible && <HiddenNodes>{children}</HiddenNodes>}
      <TrayOpener onPress={open}>
        <Trigger data={trigger} />
      </TrayOpener>
      <ZNKModal
        isVisible={isVisible}
        avoidKeyboard
        onBackButtonPress={close}
        onBackdropPress={close}
        style={style.container}
      >
        <ZNKPopup
          title={title}
          // Without a width of its own the card is as wide as its content.
          width={readNumber(style.content?.width) ?? null}
          height={readNumber(style.content?.height)}
          image={headerImage}
          showCloseButton={showCloseButton}
          onCloseButtonPress={close}
        >
          {children}
        </ZNKPopup>
      </ZNKModal>
    </>
  );
}

const defaultStyles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  content: {},
});

export default withStyleProvider({ defaultStyles })(Popup);
