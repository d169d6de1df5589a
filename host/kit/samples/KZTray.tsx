/*
 * Lists trays, each behind a button that stores the tray's label as the open one. A tray is
 * visible while its label is stored, so two are not open together. Closing clears the label,
 * whether the tray asks for it or the footer button is pressed.
 */
import { useState } from 'react';
import { KZButton, KZText, KZTray } from '@/kits/kz';
import type { KZTrayProps } from '@/kits/kz/components/KZTray';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function TraySamples() {
  const [shown, setShown] = useState<string>();
  const { word, paragraph } = sampleTexts();
  const close = () => setShown(undefined);
  const trays: Record<string, KZTrayProps> = {
    'can be pulled up': { children: paragraph.repeat(8) },
    'with a footer': {
      children: paragraph,
      // Calls the same `close` as the tray, so both ways out leave the state undefined.
      footerComponent: () => <KZButton label={word} size="LARGE" stretchable onPress={close} />,
    },
    'half the screen, and no way out beside it': {
      children: paragraph,
      initialHeight: 400,
      dismissible: false,
    },
    'as high as its content': { children: paragraph, fitContent: true },
  };
  // The text is split off to be wrapped in a text component; what is left are props for the tray
  // itself.
  return Object.entries(trays).map(([label, { children, ...tray }]) => (
    <Sample key={label} label={label}>
      <KZButton label="Open" onPress={() => setShown(label)} />
      <KZTray testID="tray" isVisible={shown === label} onTrayClose={close} {...tray}>
        <KZText variant="paragraphNormal">{children}</KZText>
      </KZTray>
    </Sample>
  ));
}
