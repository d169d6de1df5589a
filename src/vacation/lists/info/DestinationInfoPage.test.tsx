import { callsTo, host } from '@host/testing/host';
import { renderScreen } from '@host/testing/render';
import { fireEvent, screen } from '@testing-library/react-native';
import { VacationDestinationInfoScreen } from './DestinationInfoPage';

const getEvents = () =>
  host.events.flatMap((event) =>
    event.kind === 'segment' && event.table.startsWith('vacation_')
      ? [[event.table.slice('vacation_'.length), event.properties.eventLabel]]
      : [],
  );

test('a card tells when it opens, and whether it could be booked', () => {
  const items = [
    {
      identity: 'train',
      title: 'Train',
      description: 'Twice an hour',
      deepLink: 'quorvanta://train',
    },
    { identity: 'bus', title: 'Bus', description: 'Pay with a card', deepLink: '' },
  ];
  renderScreen(VacationDestinationInfoScreen, {
    params: {
      vacationDestinationInfoPageTitle: 'Getting around',
      vacationDestinationInfoPageData: items,
    },
  });
  expect(screen.getByText('Getting around')).toBeTruthy();
  for (const name of ['Train', 'Train', 'Bus']) fireEvent.press(screen.getByText(name));
  fireEvent.press(screen.getByText('Train'));
  fireEvent.press(screen.getByText('Book on Quorvanta'));
  expect(getEvents()).toEqual([
    ['seen_book_button', 'train-icon'],
    ['seen_book_button', 'train-button'],
    ['click_accordion_general_info', '-train'],
    ['click_accordion_general_info', '-bus'],
    ['seen_book_button', 'train-button'],
    ['click_accordion_general_info', '-train'],
    ['click_book_button', 'train-quorvanta://train'],
  ]);
  expect(callsTo('QVNDeeplink', 'openURL')[0][0]).toBe('quorvanta://train');
});
