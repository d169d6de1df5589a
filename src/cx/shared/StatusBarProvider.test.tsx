import { drawnStyles } from '@host/testing/drawnStyles';
import { host, setPlatform } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { NativeModules, StatusBar, Text } from 'react-native';
import { StatusBarProvider, useStatusBarProvider } from './StatusBarProvider';

function Screen({ color }: { color?: string | null }) {
  const { setBackgroundColor } = useStatusBarProvider(color);
  return <Text onPress={() => setBackgroundColor('green')}>Go green</Text>;
}

const strip = () => drawnStyles().find(({ zIndex }) => zIndex === 1);

test.each([
  [34, 0],
  [35, 28],
])('on Android %d the strip is %d high', (platformVersion, height) => {
  setPlatform('android');
  NativeModules.QVNDeviceInfo = { ...host.modules.QVNDeviceInfo, platformVersion };
  jest.replaceProperty(StatusBar, 'currentHeight', 24);
  render(<StatusBarProvider>{null}</StatusBarProvider>);
  expect(strip()).toMatchObject({ height });
});

test('the strip keeps the last colour that a screen asked for', () => {
  const open = (content: ReactNode) => <StatusBarProvider>{content}</StatusBarProvider>;
  const { rerender } = render(open(<Screen color="red" />));
  expect(strip()).toMatchObject({ backgroundColor: 'red' });
  fireEvent.press(screen.getByText('Go green'));
  rerender(open(null));
  expect(strip()).toMatchObject({ backgroundColor: 'green' });
  rerender(open(<Screen color={null} />));
  expect(strip()).toMatchObject({ backgroundColor: '#0a9af2' });
});
