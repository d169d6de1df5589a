/*
 * Supplies the raw material of the other sections: picture addresses, moments ahead of now, and
 * hotels with the items made from them. Nothing here is random, so the same arguments of `hotels`
 * give the same ids and texts each time.
 */
import type { MerchandisingSectionItem } from '@/merchandising/MerchandisingSection';

/** A picture of this host, which any size can be asked of, as of the pictures of the real backend. */
export const picture = (name: string) => `/host/pictures/${name}?cdn=quorvanta.imgix.net`;

/**
 * A timestamp in milliseconds, fixed when called: 45 gives now plus 45000.
 */
export const inSeconds = (seconds: number) => Date.now() + seconds * 1000;

const places = [
  { city: 'Bali', hotel: 'Padma Terrace Ubud', price: 'Rp 1.250.000', photo: 'terraces.jpg' },
  { city: 'Tokyo', hotel: 'Shinjuku Garden Inn', price: 'Rp 1.980.000', photo: 'fuji.jpg' },
  { city: 'Yogyakarta', hotel: 'Prambanan Heritage', price: 'Rp 640.000', photo: 'temple.jpg' },
  { city: 'Lombok', hotel: 'Senggigi Bay Villas', price: 'Rp 1.120.000', photo: 'bay.jpg' },
  { city: 'Hoi An', hotel: 'Old Town Lantern House', price: 'Rp 720.000', photo: 'lanterns.jpg' },
  { city: 'Jakarta', hotel: 'Sudirman Skyline', price: 'Rp 890.000', photo: 'city.jpg' },
  { city: 'Malang', hotel: 'Bromo Sunrise Lodge', price: 'Rp 530.000', photo: 'volcano.jpg' },
  { city: 'Phuket', hotel: 'Kata Beachfront', price: 'Rp 1.340.000', photo: 'beach.jpg' },
];

/** Hotels of several cities, beginning anew when there are no more. */
export const hotels = (count: number, first = 0) =>
  Array.from({ length: count }, (_, place) => {
    // The place wraps around but the number doesn't, so ids stay unique: `hotels(2, 7)` gives
    // hotel-8 from Phuket and hotel-9 from Bali again.
    const number = first + place;
    const { city, hotel, price, photo } = places[number % places.length];
    return { id: `hotel-${number + 1}`, city, hotel, price, photo: picture(photo) };
  });

/**
 * Given attributes are merged over the hotel's own, whereas `rest` comes last and replaces whole
 * fields, such as `link` or `filter`.
 */
export const hotelItem = (
  { id, hotel, city, photo }: ReturnType<typeof hotels>[number],
  { attributes, style, ...rest }: MerchandisingSectionItem = {},
): MerchandisingSectionItem => ({
  id,
  type: 'HOTEL',
  merchandisingId: `mch-${id}`,
  link: `quorvanta://hotel/${id}`,
  attributes: { title: hotel, subtitle: city, backgroundImage: photo, ...attributes },
  style,
  ...rest,
});
