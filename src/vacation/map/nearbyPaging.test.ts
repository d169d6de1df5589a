import { getPageAhead, wrapAround } from './nearbyPaging';

test.each`
  from  | step  | to    | ahead
  ${3}  | ${1}  | ${4}  | ${undefined}
  ${4}  | ${1}  | ${5}  | ${1}
  ${9}  | ${1}  | ${10} | ${undefined}
  ${22} | ${1}  | ${23} | ${2}
  ${24} | ${1}  | ${0}  | ${undefined}
  ${0}  | ${-1} | ${24} | ${2}
  ${3}  | ${-1} | ${2}  | ${2}
  ${10} | ${-1} | ${9}  | ${0}
  ${17} | ${-1} | ${16} | ${undefined}
`('of 25 places, the step from $from to $to loads page $ahead', ({ from, step, to, ahead }) => {
  expect(wrapAround(from + step, 25)).toBe(to);
  expect(getPageAhead(from, to, step, 25)).toBe(ahead);
});
