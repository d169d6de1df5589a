/*
 * Shows one button and one modal per kind of modal, with a single piece of state deciding which
 * modal is open.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useTheme, ZNKButton, ZNKModal, ZNKText } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

const kinds = {
  'Slides in': {},
  Fades: { animationIn: 'fadeIn', animationOut: 'fadeOut' },
  'Leaves with a swipe down': { swipeDirection: 'down' },
  'Without a backdrop': { hasBackdrop: false },
} as const;

export default function ModalSamples() {
  const { lightPrimary } = useTheme();
  // Holds the label of the open modal, or `undefined` when none is. As the labels are unique keys,
  // at most one modal is visible at a time.
  const [shown, setShown] = useState<string>();
  const { word, paragraph } = sampleTexts();
  // Shared by the backdrop, back button, swipe and inner button.
  const close = () => setShown(undefined);
  return Object.entries(kinds).map(([label, kind]) => (
    <Sample key={label} label={label}>
      <ZNKButton text="Open" onPress={() => setShown(label)} />
      <ZNKModal
        {...kind}
        isVisible={shown === label}
        onBackdropPress={close}
        onBackButtonPress={close}
        onSwipe={close}
      >
        <View style={{ padding: 16, borderRadius: 6, backgroundColor: lightPrimary }}>
          <ZNKText>{paragraph}</ZNKText>
          <ZNKButton text={word} onPress={close} />
        </View>
      </ZNKModal>
    </Sample>
  ));
}
