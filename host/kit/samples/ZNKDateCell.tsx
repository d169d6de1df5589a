/*
 * Shows a date cell in each of its looks, one sample per entry of a table of props. The entries
 * share one fixed date, and an entry's own props are laid over it.
 */
import { Text } from 'react-native';
import { useTheme, ZNKDateCell } from '@/kits/znk';
import { Sample } from '../Sample';

const today = new Date();
/**
 * `getMonth()` counts from 0, hence the `+ 1`, and padding keeps two digits: 5 March 2026 gives
 * `2026-03-05`.
 */
const todayText = [today.getFullYear(), today.getMonth() + 1, today.getDate()]
  .map((part) => String(part).padStart(2, '0'))
  .join('-');

export default function DateCellSamples() {
  const { tintPrimary: color, textSecondary } = useTheme();
  const extra = { fontSize: 10, color: textSecondary };
  const samples = {
    plain: {},
    holiday: { isHoliday: true },
    disabled: { disabled: true },
    'selected by itself': { marking: { color, selected: true } },
    'first day of a period': { marking: { color, startingDay: true } },
    'within a period': { marking: { color } },
    'holiday within a period': { marking: { color }, isHoliday: true },
    'last day of a period': { marking: { color, endingDay: true } },
    today: { date: todayText },
    'with more above and below': {
      renderTopComponent: () => <Text style={extra}>New</Text>,
      renderBottomComponent: () => <Text style={extra}>120K</Text>,
    },
  };
  // The spread comes after `date`, so the `today` entry can replace the fixed date.
  return Object.entries(samples).map(([label, props]) => (
    <Sample key={label} label={label}>
      <ZNKDateCell date="2026-08-12" {...props} />
    </Sample>
  ));
}
