/*
 * Lists the places one level below the place asked for, so that an address can be picked step by
 * step. Each answered id holds the whole path, and sending it back opens the next level.
 */
import { sample } from '@host/sample';
import type { GeoDetailItem, GeoDetailRequest } from '@/insurance/shared/AddressFields';

interface GeoDetail {
  data: GeoDetailRequest;
  answer: { geoDetails: GeoDetailItem[] };
}

/** The places within each other. */
const places: Record<string, Record<string, Record<string, string[]>>> = {
  'DKI Jakarta': {
    'Jakarta Pusat': {
      Gambir: ['Gambir', 'Cideng', 'Petojo Utara'],
      Menteng: ['Menteng', 'Cikini', 'Gondangdia'],
    },
    'Jakarta Selatan': {
      'Kebayoran Baru': ['Senayan', 'Gunung', 'Melawai'],
      Tebet: ['Tebet Barat', 'Tebet Timur'],
    },
  },
  'Jawa Barat': {
    Bandung: { Coblong: ['Dago', 'Lebak Siliwangi'], Sukajadi: ['Cipedes', 'Pasteur'] },
    Bogor: { 'Bogor Tengah': ['Babakan', 'Sempur'] },
  },
  Bali: {
    Denpasar: { 'Denpasar Selatan': ['Sanur', 'Renon'], 'Denpasar Barat': ['Pemecutan'] },
    Gianyar: { Ubud: ['Ubud', 'Peliatan', 'Kedewatan'] },
  },
};

/** An id is the way to its place: "Bali/Gianyar". */
export default sample<GeoDetail>(({ data: { type, id } }) => {
  // For `PROVINCE` the id is ignored and the walk stays at the top of the tree.
  const way = type === 'PROVINCE' ? [] : String(id).split('/');
  let found: unknown = places;
  // An unknown step gives undefined, which the later steps pass on, so a wrong id ends in an empty
  // list.
  for (const step of way) found = (found as Record<string, unknown> | undefined)?.[step];
  // The lowest level is an array of names, the others are objects whose keys are the names.
  // "Bali/Gianyar" finds `Ubud`, answered with the id "Bali/Gianyar/Ubud".
  const names = Array.isArray(found) ? found : Object.keys(found ?? {});
  return { geoDetails: names.map((name) => ({ id: [...way, name].join('/'), name })) };
});
