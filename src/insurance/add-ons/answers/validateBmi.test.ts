import { validateBmi } from './validateBmi';

const grownUp = { minimumAge: 18, maximumAge: 60, minimumBMI: 18, maximumBMI: 25 };

test.each`
  weight       | height       | age          | criteria               | isAdmitted
  ${'100'}     | ${'200'}     | ${60}        | ${[grownUp]}           | ${true}
  ${'100'}     | ${'200'}     | ${61}        | ${[grownUp]}           | ${false}
  ${'101'}     | ${'200'}     | ${60}        | ${[grownUp]}           | ${false}
  ${'72'}      | ${'200'}     | ${undefined} | ${[grownUp]}           | ${true}
  ${'101'}     | ${'200'}     | ${61}        | ${[grownUp, {}]}       | ${true}
  ${'60'}      | ${'0'}       | ${30}        | ${[{ maximumBMI: 0 }]} | ${false}
  ${undefined} | ${undefined} | ${30}        | ${[{}]}                | ${false}
  ${'60'}      | ${'170'}     | ${30}        | ${undefined}           | ${false}
`('$weight kg, $height cm, $age years: $isAdmitted', (given) => {
  expect(validateBmi(given.weight, given.height, given.age, given.criteria)).toBe(given.isAdmitted);
});
