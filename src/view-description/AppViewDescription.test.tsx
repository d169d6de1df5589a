/*
 * Checks what the application adds to a view description: how its default tracking sends events,
 * and which data it hands to the components. A small probe component stands in the description,
 * recording the data at each render and firing an event when pressed. The records are shared by
 * the tests, so one that reads them must empty them first.
 */
import { callsTo, host, setPlatform } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { NodeProps } from '@/platform/viewDescription/types';
import { countryListService } from '@/shared/dates/countryListService';
import AppViewDescription from './AppViewDescription';
import type { ExtraData } from './ExtraData';

const seen: unknown[] = [];
const Probe = ({ onTrack, extraData }: NodeProps & { extraData: ExtraData }) => {
  seen.push(extraData);
  return <Text onPress={() => onTrack?.('click', { a: 1 })}>probe</Text>;
};
const componentByName = { Probe };
/**
 * Builds a description of one node. Without a specification, its event has no name to be sent
 * under.
 */
const probe = (trackingSpec?: Record<string, object>) => [
  { id: 'probe', componentName: 'Probe', trackingSpec },
];

test('an event is sent under its name, or not at all', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const view = render(
    <AppViewDescription
      componentByName={componentByName}
      data={probe({ click: { eventName: 'X', a: 0, b: 2 } })}
    />,
  );
  // Lets the country list arrive inside `act`, so that its state update does not fall in the
  // middle of the checks.
  await act(async () => {});
  fireEvent.press(screen.getByText('probe'));
  // The specification gives `a: 0` and `b: 2`, the press gives `a: 1`. The pressed value wins, `b`
  // is kept, and `eventName` becomes the name instead of a property.
  expect(host.events).toEqual([{ kind: 'event', name: 'X', properties: { a: 1, b: 2 } }]);

  view.rerender(<AppViewDescription componentByName={componentByName} data={probe()} />);
  fireEvent.press(screen.getByText('probe'));
  // Still the one call from the first press: the nameless event only leaves a warning.
  expect(callsTo('QVNTracking', 'send')).toHaveLength(1);
  expect(warn).toHaveBeenCalledWith('eventName is undefined.');
  warn.mockRestore();
});

test('components know the countries, the user’s country and language, whatever a page passes', async () => {
  setPlatform('android', { locale: 'th_TH', language: 'th' });
  // The first test has left its renders here, which would break the exact comparison below.
  seen.length = 0;
  render(
    <AppViewDescription
      componentByName={componentByName}
      data={probe()}
      extraData={{ locale: 'xx' }}
    />,
  );
  // The first render does not wait for the countries, so their list is empty. The page's "xx" has
  // already lost to the user's language.
  expect(seen).toEqual([{ countryList: [], userCountryId: 'TH', locale: 'th' }]);
  await act(async () => {});
  // Asks the service itself for the list, so that the last render is compared with the real one.
  const countryList = await countryListService.getCountryList();
  expect(seen.at(-1)).toEqual({ countryList, userCountryId: 'TH', locale: 'th' });
  expect(countryList).toContainEqual({
    countryId: 'TH',
    countryName: 'Thailand',
    telPref: '66',
  });
});
