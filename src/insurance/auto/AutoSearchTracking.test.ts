import { host } from '@host/testing/host';
import { AutoSearchTracking } from './AutoSearchTracking';

const option = (value: string | number, label = `${value}`) => ({ value, label });

const search = {
  year: option(2024),
  brand: option('NUVO', 'Nuvo'),
  model: option('X', 'X 1.5'),
  plate: option('B', 'Jakarta'),
};
const accessories = { accessories: ['AUDIO', 'RIMS', 'FILM'].map((value) => ({ value })) };
const described = (kind: string, value = {}) => ({
  ...value,
  [`${kind}Year`]: 2024,
  [`${kind}BrandId`]: 'NUVO',
  [`${kind}BrandName`]: 'Nuvo',
  [`${kind}ModelId`]: 'X',
  [`${kind}ModelName`]: 'X 1.5',
  [`${kind}PlateRegionId`]: 'B',
  [`${kind}PlateRegionName`]: 'Jakarta',
});

test.each([
  {
    of: 'a car with one of three accessories',
    type: 'CAR' as const,
    given: {
      estimatedPrice: { amount: 9, currency: 'IDR' },
      accessories,
      accessoriesPrice: { amount: 5, currency: 'IDR' },
      accessoriesItems: ['RIMS'],
    },
    vehicle: described('car', { carValueAmount: 9, carValueCurrency: 'IDR' }),
    added: {
      accessoryName: ['AUDIO', 'RIMS', 'FILM'],
      accessorySelected: [false, true, false],
      totalInsuredAccessoryAmount: 5,
      totalInsuredAccessoryCurrency: 'IDR',
    },
  },
  {
    of: 'a car without any',
    type: 'CAR' as const,
    given: { accessories },
    vehicle: described('car'),
    added: {
      accessoryName: ['AUDIO', 'RIMS', 'FILM'],
      accessorySelected: [null, null, null],
    },
  },
  {
    of: 'a motorcycle',
    type: 'MOTORCYCLE' as const,
    given: { accessories },
    vehicle: described('motorcycle'),
  },
])('the search for $of is told in two events of one number', async (searched) => {
  const { type, given, vehicle, added } = searched;
  await new AutoSearchTracking('AUTO', type).trackFormSubmit({ ...search, ...given });
  const events = host.events.map((event) => ('properties' in event ? event.properties : {}));
  expect(events).toHaveLength(2);
  const [click, { autoCarProperty, autoMotorcycleProperty, autoAccessory, eventSeq }] = events;
  expect(click).toMatchObject({ actionCategory: 'auto_search_button', eventSeq });
  expect(JSON.parse(String(autoCarProperty ?? autoMotorcycleProperty))).toEqual(vehicle);
  expect(autoAccessory && JSON.parse(String(autoAccessory))).toEqual(added);
});
