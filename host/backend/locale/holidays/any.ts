/*
 * Answers with the public holidays of the year in the path and of the next one. Both years share
 * one list, keyed by month and then by day.
 */
import { sample } from '@host/sample';
import type { PublicHolidays } from '@/form-kit/inputs/calendarActions';

/** Those of Indonesia that keep their day. */
const everyYear = {
  1: { 1: ['Tahun Baru Masehi'] },
  5: { 1: ['Hari Buruh Internasional'] },
  6: { 1: ['Hari Lahir Pancasila'] },
  8: { 17: ['Hari Kemerdekaan Republik Indonesia'] },
  12: { 25: ['Hari Raya Natal'] },
};

export default sample<{ answer: PublicHolidays }>(({ rest }) => {
  // Only the part before the first slash is read: 2027 there gives the years 2027 and 2028.
  const firstYear = Number(rest.split('/')[0]);
  const years = [firstYear, firstYear + 1];
  return { holidays: Object.fromEntries(years.map((year) => [year, everyYear])) };
});
