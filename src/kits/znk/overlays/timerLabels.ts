type BoxLabels = readonly [first: string, second: string, third: string];

/** What the boxes of a timer count, by layout and language. */
export const timerLabels: Record<'HMS' | 'DHM', { en: BoxLabels } & Record<string, BoxLabels>> = {
  HMS: {
    en: ['Hours', 'Minutes', 'Seconds'],
    id: ['Jam', 'Menit', 'Detik'],
    ja: ['時間', '分', '秒'],
    ko: ['시간', '분', '초'],
    ms: ['Jam', 'Minit', 'Saat'],
    th: ['ชั่วโมง', 'นาที', 'วินาที'],
    vi: ['Giờ', 'Phút', 'Giây'],
    zh: ['小时', '分钟', '秒'],
  },
  DHM: {
    en: ['Days', 'Hours', 'Minutes'],
    id: ['Hari', 'Jam', 'Menit'],
    ja: ['日', '時間', '分'],
    ko: ['일', '시간', '분'],
    ms: ['Hari', 'Jam', 'Minit'],
    th: ['วัน', 'ชั่วโมง', 'นาที'],
    vi: ['Ngày', 'Giờ', 'Phút'],
    zh: ['天', '小时', '分钟'],
  },
};
