/*
 * Shows a bottom sheet in four kinds, each behind a button of its own. A single state holds the
 * label of the open sheet, so at most one is visible, and a press on a row shows a message through
 * the handle that the sheets share.
 */
import { useRef, useState } from 'react';
import { FlatList } from 'react-native';
import { ZNKButton, ZNKDrillDown } from '@/kits/znk';
import type { SnackbarHandle } from '@/kits/znk/controls/snackbar/createSnackbarPresenter';
import { BottomSheet } from '@/shared/modals/BottomSheet';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * The label is at once the heading, the React key and the mark of the open sheet.
 */
const kinds = {
  'With a list, a close button and messages of its own': { withCloseButton: true },
  'At most 250 points high': { withCloseButton: true, maxHeight: 250 },
  'A tray': { variant: 'tray' },
  'Not to be swiped': { variant: 'tray', swipeDirection: undefined },
} as const;

/**
 * The numbers 1 to 30, which String turns into keys that differ from row to row.
 */
const rows = Array.from({ length: 30 }, (_, index) => index + 1);

export default function BottomSheetSamples() {
  // Undefined means that no sheet is open, as no label equals it.
  const [shown, setShown] = useState<string>();
  const messages = useRef<SnackbarHandle>(null);
  const { word, title, line } = sampleTexts();
  const close = () => setShown(undefined);
  return Object.entries(kinds).map(([label, kind]) => (
    <Sample key={label} label={label}>
      <ZNKButton text="Open" onPress={() => setShown(label)} />
      <BottomSheet
        {...kind}
        isVisible={shown === label}
        title={title}
        subtitle={line}
        messages={messages}
        onClose={close}
      >
        <FlatList
          data={rows}
          keyExtractor={String}
          renderItem={({ item }) => (
            <ZNKDrillDown
              cellText={`${word} ${item}`}
              onPress={() => messages.current?.show({ message: `${word} ${item}` })}
            />
          )}
        />
      </BottomSheet>
    </Sample>
  ));
}
