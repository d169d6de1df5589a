import { getDescription } from './getDescription';
import { mapToClock } from './mapToClock';

test.each([
  [0, '00:00'],
  [75, '01:15'],
  [3599, '59:59'],
  [3605, '01:00:05'],
  [360000, '100:00:00'],
])('%i seconds read %s', (seconds, clock) => {
  expect(mapToClock(seconds)).toBe(clock);
});

const texts = {
  Header_Message_Below_Ten_Seconds: 'below 10',
  Header_Message_Below_Twenty_Seconds: 'below 20',
  Header_Message_Below_Ten_Minutes: 'below 600',
  Header_Message_Over_Ten_Minutes: 'longer',
};

test.each`
  seconds | statusCall     | text
  ${9}    | ${'CONNECTED'} | ${'below 10'}
  ${10}   | ${'CONNECTED'} | ${'below 20'}
  ${20}   | ${'CONNECTED'} | ${undefined}
  ${599}  | ${'CONNECTED'} | ${'below 600'}
  ${600}  | ${'CONNECTED'} | ${'longer'}
  ${5}    | ${'END_CALL'}  | ${'Call ended'}
`('after $seconds seconds, $statusCall, the customer reads $text', (given) => {
  expect(getDescription(given.seconds, given.statusCall, texts)).toBe(given.text);
});
