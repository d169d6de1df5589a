import { getQuarters } from './getQuarters';

const month = (highest: number | string, lowest: number) => ({
  maxTemp: { c: highest },
  minTemp: { c: lowest },
});

test('a quarter is as warm as those of its months that are known', () => {
  const output = {
    12: month(27, 21),
    1: month('30', 20),
    2: month(31, 21),
    3: month(33, 25),
    4: month(28, 18),
    5: month(31, 19),
    6: {},
  };
  expect(getQuarters(output)).toEqual([
    { startMonth: 0, endMonth: 2, maxTemp: 94 / 3, minTemp: 22 },
    { startMonth: 3, endMonth: 5, maxTemp: 29.5, minTemp: 18.5 },
    { startMonth: 9, endMonth: 11, maxTemp: 27, minTemp: 21 },
  ]);
});
