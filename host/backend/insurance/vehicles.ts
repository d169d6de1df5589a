/*
 * Holds the brands and models of cars and motorcycles with their prices, and estimates from these
 * what a used vehicle is worth. A vehicle is found by its type, the id of its brand and the name
 * of its model; a tenth of the value is then taken off for each year of age.
 */
import type { Vehicle } from '@/insurance/auto/autoFormActions';

interface Model {
  /**
   * Also the key by which estimate finds the model, so it must be unique within its brand.
   */
  name: string;
  /** New, in thousands of rupiah. */
  price: number;
}

interface Brand {
  id: string;
  name: string;
  /** The first year in which it was built. */
  since?: number;
  models: Model[];
}

const model = (name: string, price: number): Model => ({ name, price });

/**
 * The electric brands count back from the current year, so they remain two years old as time goes
 * by.
 */
export const brands: Record<Vehicle['type'], Brand[]> = {
  CAR: [
    {
      id: 'ARGENTA',
      name: 'Argenta',
      models: [
        model('Lima 1.2 MT', 162_000),
        model('Lima 1.2 AT', 174_500),
        model('Sora 1.5', 248_000),
      ],
    },
    {
      id: 'NUVO',
      name: 'Nuvo',
      models: [
        model('X 1.5', 236_000),
        model('X 1.5 Hybrid', 284_000),
        model('Terra 2.0 Turbo Four-Wheel Drive Limited Edition', 512_000),
      ],
    },
    {
      id: 'ELANG',
      name: 'Elang Electric',
      since: new Date().getFullYear() - 2,
      models: [model('E3 Standard Range', 389_000), model('E3 Long Range', 449_000)],
    },
    {
      id: 'WIRA',
      name: 'Wira',
      models: [model('Keluarga 7', 265_000), model('Kota', 148_500)],
    },
  ],
  MOTORCYCLE: [
    {
      id: 'HAYATE',
      name: 'Hayate',
      models: [model('Beat 110', 18_600), model('Vario 160', 27_400), model('CB 150', 31_200)],
    },
    {
      id: 'SURYA',
      name: 'Surya',
      models: [model('Matik 125', 21_300), model('Tour 250', 68_900)],
    },
    {
      id: 'GESIT',
      name: 'Gesit Electric',
      since: new Date().getFullYear() - 2,
      models: [model('G1', 28_900)],
    },
  ],
};

/** Half of the value is gone after about seven years. */
export function estimate({ type, year, brand, model }: Vehicle): number | undefined {
  // An unknown brand or model ends in undefined here, and estimate then returns undefined rather
  // than 0.
  const known = brands[type]
    .find(({ id }) => id === brand)
    ?.models.find(({ name }) => name === model);
  // Counts calendar years only; a vehicle of this year has age 0 and keeps its full price.
  const age = new Date().getFullYear() - Number(year);
  // Rounds while still in thousands, so the result is a multiple of 1000 rupiah. The model Kota at
  // 148500, two years old, gives 148500 * 0.81 = 120285 and so 120285000.
  return known && Math.round(known.price * 0.9 ** age) * 1000;
}
