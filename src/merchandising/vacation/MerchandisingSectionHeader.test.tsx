import { callsTo, host } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { MerchandisingCountdown } from './MerchandisingCountdown';
import { MerchandisingSectionHeader } from './MerchandisingSectionHeader';
import type { VacationMerchandisingSection } from './VacationMerchandisingSection';

const section: VacationMerchandisingSection = {
  sectionId: '7',
  sectionName: 'Islands',
  title: 'Islands nearby',
  link: 'quorvanta://vacation/islands',
  linkDisplayText: 'See all',
  items: [{}, {}],
};

test('a press is told to the tracking and to the list, once for two quick taps', () => {
  const open = jest.fn();
  const countdown = { endTimestamp: Date.now() + 3_630_000 };
  const props = { sectionData: { ...section, countdown }, onSectionTitlePress: open };
  const { unmount } = render(<MerchandisingSectionHeader {...props} />);
  // The countdown stands where the link would be shown.
  screen.getByRole('timer', { name: /^01:00/ });
  expect(screen.queryByText('See all')).toBeNull();
  fireEvent.press(screen.getByRole('link'));
  expect(host.events).toEqual([]);

  unmount();
  render(<MerchandisingSectionHeader {...props} sectionIndex={2} />);
  fireEvent.press(screen.getByRole('link'));
  fireEvent.press(screen.getByRole('link'));
  expect(open.mock.calls.map(([, ...rest]) => rest)).toEqual([
    [section.link, undefined],
    [section.link, 2],
  ]);
  expect(callsTo('QVNTracking', 'send')[0]).toMatchObject([
    [
      {
        table: 'mobileApp.platform.frontEnd',
        properties: {
          eventName: 'LOAD SUB SECTION',
          section: 'CONTENT FEED',
          subSection: '7|Islands',
          subSectionPosition: 3,
          deeplinkUrl: section.link,
          aggregatedItems: 'NUMBER OF CONTENTS',
          aggregatedItemsVolume: 2,
        },
      },
    ],
  ]);
});

test.each([
  ['HMS', '25:01:01'],
  ['DHM', '01:01:01'],
] as const)('a day, an hour, a minute and a second as %s read %s', (type, expected) => {
  render(<MerchandisingCountdown timestamp={1} remaining={90_061} type={type} />);
  screen.getByRole('timer', { name: expected });
});
