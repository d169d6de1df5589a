import { callsTo, host } from '@host/testing/host';
import { findCustomer, watchCustomer } from './customer';

test('who asks at the same moment shares an answer, and one that comes late doesn’t count', async () => {
  const answers: ((profileId: string) => void)[] = [];
  host.modules.QVNUserProvider.getUserProfileIdAsync = () =>
    new Promise((resolve) => answers.push(resolve));
  const looks = [findCustomer(), findCustomer()];
  await null;
  looks.push(findCustomer());
  await null;
  expect(answers).toHaveLength(2);
  answers[1]('bima');
  answers[0]('ayu');
  const found = await Promise.all(looks);
  expect(found.map(({ profileId }) => profileId)).toEqual(['bima', 'bima', 'bima']);
});

test('what is drawn later in an open root asks the host nothing as it comes and goes', async () => {
  const stopWatching = watchCustomer(() => {});
  await findCustomer();
  const asked = callsTo('QVNUserProvider', 'getUserProfileIdAsync').length;
  watchCustomer(() => {})();
  await null;
  await null;
  expect(callsTo('QVNUserProvider', 'getUserProfileIdAsync')).toHaveLength(asked);
  stopWatching();
});
