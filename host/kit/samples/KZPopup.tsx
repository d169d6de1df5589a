/*
 * Lists popups, each behind its own button. One state value holds the label of the open popup, so
 * opening and closing only means setting or clearing that label. The popup's own close callback
 * and the footer button share the same closing function.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { KZButton, KZPopup, KZText } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function PopupSamples() {
  // Undefined means that no popup is open; as only one label fits, two can't be visible together.
  const [shown, setShown] = useState<string>();
  const { word, title, paragraph } = sampleTexts();
  const close = () => setShown(undefined);
  const body = <KZText variant="paragraphNormal">{paragraph}</KZText>;
  const popups: Record<string, object> = {
    'a title, a close button and a footer': {
      title,
      withCloseButton: true,
      FooterComponent: (
        <View style={{ marginTop: 16 }}>
          <KZButton label={word} size="LARGE" stretchable onPress={close} />
        </View>
      ),
    },
    'only a close button, and no way out beside it': { withCloseButton: true, dismissible: false },
    'more than fits': {
      title: `${title} ${title} ${title}`,
      children: <KZText variant="titleHero">{paragraph.repeat(3)}</KZText>,
    },
  };
  // JSX children win over a `children` key in the spread, so the entry's own content has to be
  // picked here explicitly.
  return Object.entries(popups).map(([label, popup]) => (
    <Sample key={label} label={label}>
      <KZButton label="Open" onPress={() => setShown(label)} />
      <KZPopup isVisible={shown === label} onPopupClose={close} {...popup}>
        {'children' in popup ? (popup.children as typeof body) : body}
      </KZPopup>
    </Sample>
  ));
}
