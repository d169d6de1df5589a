import { callsTo, host } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import type { VacationMerchandisingSection } from '@/merchandising/vacation/VacationMerchandisingSection';
import { VacationMerchSection } from './VacationMerchSection';

const image = 'https://example.com/bay.jpg';
const guide = (title: string, more?: object) => ({
  id: title,
  link: `quorvanta://${title}`,
  attributes: { title, image, fullContent: `All about ${title}`, ...more },
});
const draw = (section: VacationMerchandisingSection) =>
  render(
    <VacationMerchSection
      section={{ sectionId: '7', sectionName: 'guides', title: 'Guides', ...section }}
      sectionIndex={3}
      pageName="DESTINATION_LIST"
    />,
  );
const getReports = () =>
  host.events.flatMap((event) =>
    event.kind === 'segment' && event.table === 'vacation_click_content'
      ? [JSON.parse(String(event.properties.section))]
      : [],
  );

test('a double tap on a row opens it once', () => {
  draw({ style: { type: 'MODAL_LIST' }, items: [guide('bali'), guide('java')] });
  const row = screen.getByRole('button', { name: 'java' });
  fireEvent.press(row);
  fireEvent.press(row);
  expect(screen.getByText('All about java')).toBeTruthy();
  expect(callsTo('QVNDeeplink', 'openURL')).toHaveLength(1);
  expect(getReports()).toMatchObject([
    {
      sectionPosition: 4,
      sectionName: 'Guides',
      content: { contentId: 'java', contentPosition: 1 },
    },
  ]);
});

test('a card that has expired stays closed, also where only its section has', () => {
  const carousel = { style: { type: 'MODAL_CAROUSEL' }, countdown: { endTimestamp: 1 } };
  const isOpen = { countdownTimestamp: Date.now() + 60_000 };
  draw({ ...carousel, items: [guide('bali'), guide('java', isOpen)] });
  fireEvent.press(screen.getByText('bali'));
  expect(screen.queryByText('All about bali')).toBeNull();
  fireEvent.press(screen.getByText('java'));
  expect(screen.getByText('All about java')).toBeTruthy();
});

test.each([
  ['3', 3, 56],
  [undefined, 2.2, 56],
  ['many', 2.2, 56],
  [1, 1, 32],
])('with %s visible items a card has its share of the screen', (visibleItems, count, margins) => {
  draw({ style: { type: 'MODAL_CAROUSEL', properties: { visibleItems } }, items: [guide('bali')] });
  const { width } = StyleSheet.flatten(screen.getByRole('button').props.style);
  expect(width).toBeCloseTo((Dimensions.get('window').width - margins) / count);
});
