/*
 * Makes a gallery of 24 images out of eight rows by going through them three times.
 */
import type { GalleryImage } from '@/vacation/gallery/fetchAllImages';

/**
 * Nothing sorts these rows and the dates are plain text, so a new photo has to be put in at the
 * right position by hand.
 */
const photoRows: [picture: string, uploadDate: string, photoBy: string, caption: string][] = [
  ['terraces', '12 Mar 2026', 'Ayu Lestari', 'The terraces after the first rain'],
  ['beach', '2 Mar 2026', 'Marco Rinaldi', 'Low tide, an hour before sunset'],
  ['temple', '27 Feb 2026', 'Siti Rahmawati', 'Offerings at the gate'],
  ['volcano', '19 Feb 2026', 'Jonas Weber', 'Above the clouds at half past five'],
  ['lanterns', '8 Feb 2026', 'Nguyễn Thị Minh Châu', 'Lanterns on the night of the full moon'],
  ['bay', '30 Jan 2026', 'Dimas Prasetyo', 'Boats come home with the morning catch'],
  ['guide', '21 Jan 2026', 'Hana Kobayashi', 'Our guide knew every path'],
  ['city', '14 Jan 2026', 'Rizky', 'Lights from the roof'],
];

/**
 * Each entry stands for one round and is put before the captions of that round. The second and
 * third rounds add ?round=1 and ?round=2, so a repeated picture still has an address of its own;
 * round 0 counts as false and adds nothing.
 */
const TIMES = ['', 'The next morning: ', 'A year later: '];

/** What travellers photographed, the newest first. */
export const photos: GalleryImage[] = TIMES.flatMap((time, round) =>
  photoRows.map(([picture, uploadDate, photoBy, caption]) => ({
    imageUrl: `/host/pictures/${picture}.jpg${round ? `?round=${round}` : ''}`,
    uploadDate,
    photoBy,
    caption: time + caption,
  })),
);
