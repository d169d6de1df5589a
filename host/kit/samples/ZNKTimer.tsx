/*
 * Shows countdown timers of different types and labels, and one held at rest by telling it the app
 * is not focused.
 */
import { ZNKTimer } from '@/kits/znk';
import { getLanguage } from '@/localisation/i18nFacade';
import { Sample } from '../Sample';

const { HMS, DHM } = ZNKTimer.TYPE;
/**
 * In milliseconds: 36 × 3600 × 1000 = 129,600,000.
 */
const DAY_AND_A_HALF = 36 * 3600 * 1000;

/**
 * The end times are fixed when the module loads, so rendering again does not restart a countdown.
 */
const samples = {
  'Hours, minutes and seconds': { type: HMS, endTimestamp: Date.now() + DAY_AND_A_HALF },
  'Days, hours and minutes, with labels': {
    type: DHM,
    endTimestamp: Date.now() + DAY_AND_A_HALF,
    withLabel: true,
  },
  'At its end, with labels': { endTimestamp: Date.now() + 15_000, withLabel: true },
  'At rest': { endTimestamp: Date.now() + DAY_AND_A_HALF, isAppFocused: false },
};

export default function TimerSamples() {
  return Object.entries(samples).map(([label, timer]) => (
    <Sample key={label} label={label}>
      <ZNKTimer {...timer} locale={getLanguage()} />
    </Sample>
  ));
}
