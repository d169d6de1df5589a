import { drawnStyles } from '@host/testing/drawnStyles';
import { host, setPlatform } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { NativeModules, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { StatusBarProvider, useStatusBarProvider } from './StatusBarProvider';

function Screen({ color }: { color?: string | null }) {
  const { setBackgroundColor } = useStatusBarProvider(color);
  return <Text onPress={() => setBackgroundColor('green')}>Go green</Text>;
}

const strip = () => drawnStyles().find(({ zIndex }) => zIndex === 1);

test.each`
  platformVersion | withoutWindow | withWindow
  ${34}           | ${0}          | ${0}
  ${35}           | ${4}          | ${28}
`(
  'on Android $platformVersion the strip is $withWindow high once there is a window',
  ({ platformVersion, withoutWindow, withWindow }) => {
    setPlatform('android');
    NativeModules.QVNDeviceInfo = { ...host.modules.QVNDeviceInfo, platformVersion };
    const content = <StatusBarProvider>{null}</StatusBarProvider>;
    const inWindow = (top: number) => {
      const getConstants = () => ({ HEIGHT: top });
      jest.replaceProperty(NativeModules, 'StatusBarManager', { getConstants });
      const insets = { top, right: 0, bottom: 0, left: 0 };
      return <SafeAreaInsetsContext value={insets}>{content}</SafeAreaInsetsContext>;
    };
    const { rerender } = render(inWindow(0));
    expect(strip()).toMatchObject({ height: withoutWindow });
    rerender(inWindow(24));
    expect(strip()).toMatchObject({ height: withWindow });
  },
);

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
