import { getRestingOffset } from './useCollapsingPanel';

test.each`
  offset | hidden | target | why
  ${30}  | ${30}  | ${0}   | ${'half hidden at the top is still shown'}
  ${31}  | ${31}  | ${60}  | ${'more than half hidden leaves'}
  ${200} | ${31}  | ${229} | ${'further down it leaves by the rest of its height'}
  ${200} | ${30}  | ${170} | ${'or comes back whole'}
`('$why', ({ offset, hidden, target }) => {
  expect(getRestingOffset(offset, hidden, 60)).toBe(target);
});
