import { dateToString, isYearFirst } from '@/kits/common/dateToString';

interface CalendarNames {
  monthNames: string[];
  monthNamesShort: string[];
  /** From Sunday on. */
  dayNames: string[];
  dayNamesShort: string[];
}

const words = (text: string) => text.split(' ');
const numbered = (form: (month: number) => string) =>
  Array.from({ length: 12 }, (_, index) => form(index + 1));

const english: CalendarNames = {
  monthNames: words(
    'January February March April May June July August September October November December',
  ),
  monthNamesShort: words('Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'),
  dayNames: words('Sunday Monday Tuesday Wednesday Thursday Friday Saturday'),
  dayNamesShort: words('Sun Mon Tue Wed Thu Fri Sat'),
};

const malay: CalendarNames = {
  monthNames: words(
    'Januari Februari Mac April Mei Jun Julai Ogos September Oktober November Disember',
  ),
  monthNamesShort: words('Jan Feb Mac Apr Mei Jun Jul Ogo Sep Okt Nov Dis'),
  dayNames: words('Ahad Isnin Selasa Rabu Khamis Jumaat Sabtu'),
  dayNamesShort: words('Aha Isn Sel Rab Kha Jum Sab'),
};

const eastAsian = (monthUnit: string, dayUnit: [string, string], days: string): CalendarNames => ({
  monthNames: numbered((month) => `${month}${monthUnit}`),
  monthNamesShort: numbered((month) => `${month}${monthUnit}`),
  dayNames: words(days).map((day) => `${dayUnit[0]}${day}${dayUnit[1]}`),
  dayNamesShort: words(days),
});

export const calendarLocales: Record<string, CalendarNames | undefined> = {
  id: {
    monthNames: words(
      'Januari Februari Maret April Mei Juni Juli Agustus September Oktober November Desember',
    ),
    monthNamesShort: words('Jan Feb Mar Apr Mei Jun Jul Agu Sep Okt Nov Des'),
    dayNames: words('Minggu Senin Selasa Rabu Kamis Jumat Sabtu'),
    dayNamesShort: words('Min Sen Sel Rab Kam Jum Sab'),
  },
  en: english,
  ms: malay,
  my: malay,
  th: {
    monthNames: words(
      'มกราคม กุมภาพันธ์ มีนาคม เมษายน พฤษภาคม มิถุนายน กรกฎาคม สิงหาคม กันยายน ตุลาคม พฤศจิกายน ธันวาคม',
    ),
    monthNamesShort: words('ม.ค. ก.พ. มี.ค. เม.ษ. พ.ค. มิ.ย. ก.ค. ส.ค. ก.ย. ต.ค. พ.ย. ธ.ค.'),
    dayNames: words('อาทิตย์ จันทร์ อังคาร พุธ พฤหัสบดี ศุกร์ เสาร์'),
    dayNamesShort: words('อา. จ. อ. พ. พฤ. ศ. ส.'),
  },
  vi: {
    monthNames: numbered((month) => `Tháng ${month}`),
    monthNamesShort: numbered((month) => `Th0${month}`),
    dayNames: ['Chủ nhật', 'Thứ hai', 'Thứ ba', 'Thứ tư', 'Thứ năm', 'Thứ sáu', 'Thứ bảy'],
    dayNamesShort: words('CN T2 T3 T4 T5 T6 T7'),
  },
  ja: eastAsian('月', ['', '曜日'], '日 月 火 水 木 金 土'),
  ko: eastAsian('월', ['', '요일'], '일 월 화 수 목 금 토'),
  zh: eastAsian('月', ['星期', ''], '日 一 二 三 四 五 六'),
};

/** A code may name a region too ("id_ID"). */
export const getCalendarNames = (locale: string) =>
  calendarLocales[locale.split(/[-_]/)[0]] ?? english;

export function nameMonth(date: Date, locale: string): string {
  if (isYearFirst(locale)) return dateToString(date, 'MMMM yyyy', { locale });
  return `${getCalendarNames(locale).monthNames[date.getMonth()]} ${date.getFullYear()}`;
}

export function nameDay(date: Date, locale: string): string {
  if (isYearFirst(locale)) return dateToString(date, 'd MMMM yyyy', { locale });
  return `${date.getDate()} ${nameMonth(date, locale)}`;
}
