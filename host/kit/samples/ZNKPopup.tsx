/*
 * Shows a popup on the page with a title, another with a picture, and a third inside a modal that
 * a button opens. The three share one set of props, including the close handler.
 */
import { useState } from 'react';
import { Image } from 'react-native';
import { ZNKButton, ZNKModal, ZNKPopup, ZNKText } from '@/kits/znk';
import ilMaintenaceMode from '@/shared/res/images/ilMaintenaceMode.png';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function PopupSamples() {
  const [isShown, setIsShown] = useState(false);
  const { word, title, line, paragraph } = sampleTexts();
  const close = () => setIsShown(false);
  // `close` hides the modal. On the two popups outside it, the same button only sets the flag to
  // `false`, so they stay on the page.
  const popup = { title: line, showCloseButton: true, onCloseButtonPress: close };
  // The popup takes an address for its picture, so the packaged image is first resolved to its
  // `uri`.
  return (
    <>
      <Sample label="With a title and a close button">
        <ZNKPopup {...popup} width={null}>
          <ZNKText>{paragraph}</ZNKText>
        </ZNKPopup>
      </Sample>
      <Sample label="With a picture">
        <ZNKPopup {...popup} width={280} image={Image.resolveAssetSource(ilMaintenaceMode)?.uri}>
          <ZNKText>{paragraph}</ZNKText>
        </ZNKPopup>
      </Sample>
      <Sample label="In a modal">
        <ZNKButton text={title} onPress={() => setIsShown(true)} />
        <ZNKModal isVisible={isShown} onBackdropPress={close} onBackButtonPress={close}>
          <ZNKPopup {...popup} width={null}>
            <ZNKText>{paragraph}</ZNKText>
            <ZNKButton text={word} onPress={close} />
          </ZNKPopup>
        </ZNKModal>
      </Sample>
    </>
  );
}
