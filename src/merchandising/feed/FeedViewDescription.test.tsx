import { host, setPlatform } from '@host/testing/host';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { MerchandisingSection } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { FeedViewDescription } from './FeedViewDescription';
import { MerchandisingErrorBoundary } from './MerchandisingErrorBoundary';

const items = (...ends: (number | string | undefined)[]) =>
  ends.map((countdownTimestamp, id) => ({ id, attributes: { countdownTimestamp } }));

const componentMap = {
  COUNT: ({ sectionId, items = [] }: WidgetProps) => <Text>{`${sectionId} ${items.length}`}</Text>,
  BROKEN: () => {
    throw new Error('No such widget style');
  },
};

const draw = (sections: MerchandisingSection[]) => (
  <MerchandisingErrorBoundary>
    <FeedViewDescription componentMap={componentMap} sections={sections} events={{}} />
  </MerchandisingErrorBoundary>
);
const readTexts = () => screen.queryAllByText(/./).map(({ props }) => props.children);
const show = (sections: MerchandisingSection[]) => {
  render(draw(sections));
  return readTexts();
};

const now = Date.now();
const style = { type: 'COUNT' };
const sections: MerchandisingSection[] = [
  { sectionId: 'open', style, items: items(undefined, '0', now - 1, now + 60_000) },
  { sectionId: 'sold out', style, items: items(now - 1, now - 1) },
  { sectionId: 'without type' },
  { sectionId: 'of an unknown type', style: { type: 'toString' } },
  { sectionId: 'over', style, items: items(undefined), countdown: { endTimestamp: `${now - 1}` } },
  { sectionId: 'heading', style },
];

test('phones leave out what has expired, and nobody shows what has no widget', () => {
  expect(show(sections)).toEqual(['open 3', 'heading 0']);
  jest.spyOn(Date, 'now').mockReturnValue(now + 60_000);
  screen.rerender(draw(sections));
  expect(readTexts()).toEqual(['open 2', 'heading 0']);
  jest.restoreAllMocks();
  setPlatform('web');
  expect(show(sections)).toEqual(['open 4', 'sold out 2', 'over 1', 'heading 0']);
});

test('one section that fails takes the feed away, and is reported', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(
    show([
      { sectionId: 1, style },
      { sectionId: 2, style: { type: 'BROKEN' } },
    ]),
  ).toEqual([]);
  expect(host.events).toMatchObject([
    { kind: 'error', message: expect.stringContaining('componentStack') },
  ]);
  jest.restoreAllMocks();
});
