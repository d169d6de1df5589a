import { getDates } from './monthDays';

test.each`
  year    | month | firstDay | blanks | places
  ${2021} | ${1}  | ${'mon'} | ${0}   | ${28}
  ${2021} | ${1}  | ${'sun'} | ${1}   | ${35}
  ${2024} | ${11} | ${'mon'} | ${6}   | ${42}
  ${2024} | ${11} | ${'sun'} | ${0}   | ${35}
  ${2024} | ${1}  | ${4}     | ${0}   | ${35}
`('$year-$month from $firstDay begins after $blanks blanks', ({ blanks, places, ...month }) => {
  const dates = getDates(month.year, month.month, month.firstDay);
  expect(dates).toHaveLength(places);
  expect(dates.findIndex(Boolean)).toBe(blanks);
  expect(dates[blanks]).toEqual(new Date(month.year, month.month, 1));
});
