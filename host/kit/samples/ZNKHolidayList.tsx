/*
 * Shows a holiday list keyed by day number, where a day holds an array of names.
 */
import { ZNKHolidayList } from '@/kits/znk';
import { Sample } from '../Sample';

export default function HolidayListSamples() {
  return (
    <Sample label="one name, and several names of one day">
      <ZNKHolidayList
        holidayList={{ 17: ['Hari Kemerdekaan'], 25: ['Maulid Nabi', 'Cuti bersama'] }}
      />
    </Sample>
  );
}
