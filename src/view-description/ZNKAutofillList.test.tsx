import { callsTo } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { ZNKAutofillList } from './ZNKAutofillList';

jest.useFakeTimers();

const suggest = (...names: string[]) =>
  JSON.stringify(names.map((name) => ({ value: name, picker: { primaryText: name } })));

const call = (functionName: string, args: object = {}) =>
  act(async () =>
    DeviceEventEmitter.emit('VINTREL_NATIVE_CALL_41', { functionName, callbackId: 1, ...args }),
  );

test('the host drives the list and hears of the choice', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  render(<ZNKAutofillList rootTag={41} />);
  await call('setKeyword', { value: 'Ban' });
  await call('show', { autoFillList: suggest('Jakarta', 'Bandung'), initialKeyword: null });
  expect(screen.getAllByRole('button')).toHaveLength(2);
  await call('show', { autoFillList: '[{' });
  await call('setKeyword', { value: 'BAN' });
  fireEvent.press(screen.getByRole('button'));
  await call('close');
  await act(async () => jest.runAllTimers());
  expect(screen.queryByRole('button')).toBeNull();

  const chosen = { value: 'Bandung', picker: { primaryText: 'Bandung' } };
  expect(callsTo('VintrelEventNotifier', 'onNotify')[1]).toEqual([41, null, 'selected', chosen]);
  expect(callsTo('VintrelEventNotifier', 'onPostEvent').map(([, , name]) => name)).toEqual([
    'setKeyword',
    'show',
    'setKeyword',
    'close',
  ]);
});
