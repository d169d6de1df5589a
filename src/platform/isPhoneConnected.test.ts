import { host } from '@host/testing/host';
import { isPhoneConnected } from './isPhoneConnected';

test.each([
  { type: 'wifi', isConnected: true },
  { type: 'none', isConnected: false },
])('a phone that has yet to look is asked again: %o', async (found) => {
  let state = { type: 'unknown', isConnected: false };
  host.modules.RNCNetInfo.getCurrentState = async () => {
    const answer = state;
    state = found;
    return answer;
  };
  expect(await isPhoneConnected()).toBe(found.isConnected);
});
