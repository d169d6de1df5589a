import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Dimensions, StyleSheet, Text } from 'react-native';
import { ViewDescription } from '@/platform/viewDescription/ViewDescription';
import TabbedContent from './TabbedContent';
import TabView from './TabView';

function Counter({ id }: { id: string }) {
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`${id} ${count}`}</Text>;
}

const componentByName = { TabView, TabbedContent, Counter };
const tabs = (componentName: string, title: string[], more?: object) => ({
  id: 'tabs',
  componentName,
  title,
  children: ['a', 'b'].map((id) => ({ id, componentName: 'Counter' })),
  ...more,
});
const press = (text: string) => fireEvent.press(screen.getByText(text));

test('a tab view draws the chosen tab only, from the start each time', () => {
  const data = tabs('TabView', ['One', 'Two', 'Three']);
  render(<ViewDescription componentByName={componentByName} data={data} />);
  press('a 0');
  press('One');
  expect(screen.getByText('a 1')).toBeTruthy();
  press('Two');
  expect(screen.getByRole('tab', { selected: true, name: 'Two' })).toBeTruthy();
  expect(screen.queryByText(/^a/)).toBeNull();
  press('Three');
  expect(screen.queryByText(/^b/)).toBeNull();
  press('One');
  expect(screen.getByText('a 0')).toBeTruthy();
});

test.each([
  [['One', 'Two'], 164],
  [['One', 'Two', 'Three'], 104],
  [['One', 'Two', 'Three', 'Four'], 360 / 3.5 - 16],
])('on a screen of 360 points the tabs %j are %d wide', (title, width) => {
  const window = { width: 360, height: 640, scale: 1, fontScale: 1 };
  Dimensions.set({ window, screen: window });
  render(<ViewDescription componentByName={componentByName} data={tabs('TabView', title)} />);
  const styles = screen.getAllByRole('tab').map(({ props }) => StyleSheet.flatten(props.style));
  expect(styles.map((style) => style.width)).toEqual(title.map(() => width));
});

test('tabbed content reports the place of the pressed tab, if the node wants presses reported', () => {
  const onTrack = jest.fn();
  const trackingSpec = { click: { eventName: 'TAB', widgetPosition: '0' } };
  const draw = (more?: object) => {
    const data = tabs('TabbedContent', ['One', 'Two'], more);
    render(<ViewDescription componentByName={componentByName} data={data} onTrack={onTrack} />);
    press('Two');
    expect(screen.getByText('b 0')).toBeTruthy();
  };
  draw();
  expect(onTrack).not.toHaveBeenCalled();
  draw({ trackingSpec });
  expect(onTrack.mock.calls).toEqual([['click', { eventName: 'TAB', widgetPosition: '2' }]]);
});
