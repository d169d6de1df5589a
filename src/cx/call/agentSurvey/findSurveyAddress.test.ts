import { findSurveyAddress } from './findSurveyAddress';

const allowed = [
  ' https://survey.example/support/ ',
  'https://forms.example',
  '',
  'http://old.example/',
];

test.each`
  address                                         | isFound
  ${'https://survey.example/support/7?a=1&b=../'} | ${true}
  ${'https://survey.example/Support/7'}           | ${false}
  ${'https://survey.example/other'}               | ${false}
  ${'https://survey.example/support/../other'}    | ${false}
  ${'https://survey.example/support/%2E./other'}  | ${false}
  ${'https://survey.example/support/..\\other'}   | ${false}
  ${'https://forms.example/7'}                    | ${true}
  ${'https://forms.example.evil.example/7'}       | ${false}
  ${'https://forms.example@evil.example/7'}       | ${false}
  ${'https://forms.example:8443/7'}               | ${false}
  ${'http://old.example/7'}                       | ${false}
  ${'https://evil.example/'}                      | ${false}
  ${'javascript:alert(1)'}                        | ${false}
`('a survey at $address is shown: $isFound', ({ address, isFound }) => {
  expect(findSurveyAddress(allowed, encodeURIComponent(address))).toBe(
    isFound ? address : undefined,
  );
});

test('a broken link and a list of another form lead nowhere', () => {
  expect(findSurveyAddress(allowed, 'https://forms.example/%E0%A4%A')).toBeUndefined();
  expect(findSurveyAddress(allowed)).toBeUndefined();
  expect(findSurveyAddress('https://forms.example', 'https://forms.example')).toBeUndefined();
});
