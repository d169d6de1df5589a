import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { KZProgressStepperHorizontal } from './KZProgressStepperHorizontal';
import { KZProgressStepperVertical } from './KZProgressStepperVertical';

const labels = ['Route', 'Dates', 'Guests', 'Extras', 'Payment'];
const texts = () => screen.getAllByText(/./).map(({ props }) => String(props.children));

test('the row shows how far the process is and keeps the current step in view', () => {
  const { scrollTo } = ScrollView.prototype;
  const stepper = (activeStepIndex: number) => (
    <KZProgressStepperHorizontal steps={labels} activeStepIndex={activeStepIndex} testID="steps" />
  );
  const { rerender } = render(stepper(2));
  expect(texts()).toEqual(['Route', 'Dates', '3', 'Guests', '4', 'Extras', '5', 'Payment']);

  const strip = screen.getByTestId('steps');
  fireEvent(strip, 'layout', { nativeEvent: { layout: { width: 300 } } });
  expect(screen.getByText('Route')).toHaveStyle({ maxWidth: 180 });
  for (const [index, label] of labels.entries()) {
    fireEvent(screen.getByText(label), 'layout', {
      nativeEvent: { layout: { x: 100 * index, width: 100 } },
    });
  }
  fireEvent(strip, 'contentSizeChange', 500, 20);
  expect(jest.mocked(scrollTo).mock.calls).toEqual([[{ x: 200, animated: true }]]);
  expect(screen.getByTestId('progressStepper-horizontal-overlay-right')).toBeTruthy();
  expect(screen.queryByTestId('progressStepper-horizontal-overlay-left')).toBeNull();

  rerender(stepper(3));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 300, animated: true });
  rerender(stepper(5));
  expect(texts()).toEqual(labels);
  expect(scrollTo).toHaveBeenCalledTimes(2);
});

const steps = labels
  .slice(0, 3)
  .map((title, index) => ({ left: { title: `${index}:00` }, right: { title } }));

test.each`
  props                                                | shown                                                             | dots
  ${{}}                                                | ${['Route', 'Dates', 'Guests']}                                   | ${2}
  ${{ markerType: 'NUMBER' }}                          | ${['Route', '2', 'Dates', '3', 'Guests']}                         | ${0}
  ${{ markerType: 'NUMBER', enableLeftContent: true }} | ${['0:00', 'Route', '1:00', '2', 'Dates', '2:00', '3', 'Guests']} | ${0}
`('the column with $props', ({ props, shown, dots }) => {
  render(
    <KZProgressStepperVertical
      {...props}
      steps={steps}
      activeStepIndex={1}
      colorVariant="BLUE"
      testID="steps"
    />,
  );
  expect(texts().filter((text) => text !== 'undefined')).toEqual(shown);
  expect(screen.queryAllByTestId('steps-MiddleComponent-DotsMarker')).toHaveLength(dots);
  expect(screen.getByText('Dates')).toHaveStyle({ color: '#0071ce' });
  if (dots === 0) expect(screen.getByText('2')).toHaveStyle({ color: '#f0f1f2' });
});
