/*
 * Checks the visibility rule on bare rectangles first, then the whole monitoring with a feed, a
 * carousel inside it and three cards. The second test replaces measuring by a table of places and
 * time by fake timers. It moves the carousel, the focus and the roots in turn, and each step
 * builds on what the monitors reported in the one before.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { FlatList, ScrollView, View } from 'react-native';
import { OpenRoot } from '../OpenRoot';
import { isInViewport } from './isInViewport';
import { withVisibilityContainerMonitor } from './VisibilityContainer';
import { VisibilityMonitor } from './VisibilityMonitor';
import { withVisibilityRootMonitor } from './withVisibilityRootMonitor';

const region = (startX: number, startY: number, endX: number, endY: number) => ({
  startX,
  startY,
  endX,
  endY,
});

test.each`
  card                          | isSeen   | why
  ${region(0, 100, 100, 200)}   | ${true}  | ${'it lies inside'}
  ${region(0, 490, 100, 590)}   | ${true}  | ${'90 % of its height show'}
  ${region(0, 495, 100, 595)}   | ${false} | ${'85 % of its height show'}
  ${region(-1, 100, 99, 200)}   | ${false} | ${'its left edge is cut off'}
  ${region(220, 100, 320, 200)} | ${false} | ${'80 % of its width show'}
  ${region(0, 75, 100, 975)}    | ${true}  | ${'it is higher than the region, and only its top is cut off'}
  ${region(0, 600, 100, 700)}   | ${false} | ${'it lies below'}
`('a card is seen: $isSeen, for $why', ({ card, isSeen }) => {
  // The viewport is 300 wide and 500 high, and the default threshold of 0.9 applies. A card from
  // 495 to 595 shows 580 - 495 = 85 of 100, too little; one from 75 to 975 shows 895 of 900.
  expect(isInViewport(card, region(0, 80, 300, 580))).toBe(isSeen);
});

const Feed = withVisibilityRootMonitor(ScrollView);
const Carousel = withVisibilityContainerMonitor(FlatList<string>);

/** Where each element lies, by its test id: left, top, width, height. */
let places: Record<string, [number, number, number, number]>;
/**
 * A plain function, because an arrow function would not get the element as `this`. An element
 * without an entry measures as an empty box.
 */
const getBoundingClientRect = jest.fn(function (this: { props: { testID?: string } }) {
  const [left, top, width, height] = places[this.props.testID ?? ''] ?? [0, 0, 0, 0];
  return { left, top, width, height };
});
// A monitor whose element lacks this method counts its content as unseen.
for (const { prototype } of [View, ScrollView]) Object.assign(prototype, { getBoundingClientRect });

test('cards of a carousel are seen once the carousel itself is, and not under another page or root', () => {
  jest.useFakeTimers();
  places = {
    feed: [0, 0, 390, 700],
    carousel: [0, 900, 390, 200],
    first: [0, 900, 200, 200],
    second: [210, 900, 200, 200],
    third: [420, 900, 200, 200],
  };
  const report = jest.fn();
  const navigation = { isFocused: () => true };
  // Advances by one interval, so exactly one look runs, and returns only the reports of that look.
  const look = () => {
    report.mockClear();
    act(() => jest.advanceTimersByTime(250));
    return report.mock.calls;
  };
  const { unmount } = render(
    <NavigationContext value={navigation as never}>
      <OpenRoot rootTag={1}>
        <Feed testID="feed">
          <Carousel
            testID="carousel"
            horizontal
            data={['first', 'second', 'third']}
            renderItem={({ item }) => (
              <VisibilityMonitor
                testID={item}
                onVisibilityChange={(isSeen) => report(item, isSeen)}
              />
            )}
          />
        </Feed>
      </OpenRoot>
    </NavigationContext>,
  );
  // Monitors start out as unseen and report changes only, so cards below the feed's end at 700
  // give no call.
  expect(look()).toEqual([]);

  // Skips the feed and moves the rest to 300. The second card then shows 390 - 210 = 180 of its
  // 200, above the monitor's 0.5; the third begins at 420, beyond the edge at 390.
  for (const place of Object.values(places).slice(1)) place[1] = 300;
  expect(look()).toEqual([
    ['first', true],
    ['second', true],
  ]);
  expect(look()).toEqual([]);
  navigation.isFocused = () => false;
  expect(look()).toEqual([
    ['first', false],
    ['second', false],
  ]);
  navigation.isFocused = () => true;
  // The cards were last reported as unseen, so staying silent here means that the second root
  // still covers them.
  const other = render(<OpenRoot rootTag={2} />);
  expect(look()).toEqual([]);
  other.unmount();
  expect(look()).toHaveLength(2);
  // All monitors share one interval, and it ends when the last of them unmounts.
  expect(jest.getTimerCount()).toBe(1);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
