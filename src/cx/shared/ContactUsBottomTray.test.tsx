import { setPlatform } from '@host/testing/host';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { BackHandler, Text } from 'react-native';
import { ContactUsBottomTray } from './ContactUsBottomTray';
import { ContactUsTrayHeader } from './ContactUsTrayHeader';

type Props = Partial<ComponentProps<typeof ContactUsBottomTray>>;

function openTray(props: Props) {
  setPlatform('android');
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  render(
    <ContactUsBottomTray isVisible {...props}>
      <ContactUsTrayHeader title="Phone numbers" subtitle="" onDismiss={props.onDismiss} />
      <Text>+62 21 555</Text>
    </ContactUsBottomTray>,
  );
  const [[, pressBack]] = listen.mock.calls;
  return () => {
    for (const button of screen.getAllByRole('button', { name: 'Close' })) fireEvent.press(button);
    fireEvent.press(screen.getByTestId('modal-backdrop'));
    expect(pressBack({ type: 'hardwareBackPress', timeStamp: 0 })).toBe(true);
  };
}

test.each`
  tray             | isFullPage | waysOut
  ${'docked'}      | ${false}   | ${4}
  ${'a full page'} | ${true}    | ${3}
`('a tray that is $tray has $waysOut ways out', ({ isFullPage, waysOut }) => {
  const onDismiss = jest.fn();
  const leave = openTray({ isFullPage, onDismiss });
  leave();
  expect(onDismiss).toHaveBeenCalledTimes(waysOut);
});

test('without an owner who listens they lead nowhere', () => {
  expect(openTray({})).not.toThrow();
  expect(screen.getByText('+62 21 555')).toBeOnTheScreen();
});
