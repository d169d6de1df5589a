/*
 * Shows a snackbar through the static `show` call, so the samples keep no state of their own.
 */
import { ZNKButton, ZNKSnackbarContainer } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * Each place is merged into the message; the empty one leaves position, offset and duration to the
 * defaults.
 */
const places = {
  'At the bottom, for a moment': {},
  'At the top, until it is closed': { position: 'top', offset: 16, duration: 0 },
} as const;

export default function SnackbarContainerSamples() {
  const { title, line } = sampleTexts();
  return Object.entries(places).map(([label, place]) => (
    <Sample key={label} label={label}>
      <ZNKButton
        text="Show"
        onPress={() => ZNKSnackbarContainer.show({ title, message: line, ...place })}
      />
    </Sample>
  ));
}
