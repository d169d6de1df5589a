/*
 * Checks both variants by the texts they draw: which labels are bold or struck through, and which
 * circles still show a number. A completed step shows its label alone, without a number. The last
 * test sets the platform to a browser and fixes the width that labels keep from the first layout.
 */
import { drawnStyles } from '@host/testing/drawnStyles';
import { setPlatform } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ZNKBreadCrumb } from './ZNKBreadCrumb';

const events = ['Benefit', 'Details', 'Payment'];
const variants = Object.values(ZNKBreadCrumb.VARIANT);

/** Every text with its emphasis. */
const texts = () =>
  screen.getAllByText(/./).map(({ props }) => {
    const { fontWeight, textDecorationLine } = StyleSheet.flatten(props.style);
    // False and undefined drop out, so a label without emphasis gives its text alone, and an
    // active one gives 'Details bold'.
    return [props.children, fontWeight === '600' && 'bold', textDecorationLine]
      .filter(Boolean)
      .join(' ');
  });

// A list draws more of itself later, for as long as it lives.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The index 3 lies one past the last of three steps, so all of them are completed and no number is
// left.
test.each`
  active       | shown
  ${1}         | ${['Benefit line-through', '2', 'Details bold', '3', 'Payment']}
  ${3}         | ${['Benefit line-through', 'Details line-through', 'Payment line-through']}
  ${undefined} | ${['1', 'Benefit', '2', 'Details', '3', 'Payment']}
`('with step $active active', ({ active, shown }) => {
  for (const variant of variants) {
    render(<ZNKBreadCrumb positionVariant={variant} events={events} activeEventIndex={active} />);
    expect(texts()).toEqual(shown);
    screen.unmount();
  }
});

test('in a browser, labels take the width that the strip has at first', () => {
  setPlatform('web');
  render(<ZNKBreadCrumb positionVariant="horizontal" events={events} />);
  const strip = screen.root;
  for (const width of [360, 200])
    fireEvent(strip, 'layout', { nativeEvent: { layout: { width } } });
  // The strip is laid out at 360 and then at 200. The labels still have the 264 that the first
  // layout gave them.
  expect(drawnStyles().filter(({ maxWidth }) => maxWidth === 264)).toHaveLength(events.length);
});
