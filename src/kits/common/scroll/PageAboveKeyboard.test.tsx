import { setPlatform } from '@host/testing/host';
import { act, render } from '@testing-library/react-native';
import { DeviceEventEmitter, Dimensions } from 'react-native';
import { PageAboveKeyboard } from './PageAboveKeyboard';

test('an iPhone’s keyboard covers nothing of a page, also after the phone was turned', () => {
  setPlatform('ios');
  const { root } = render(<PageAboveKeyboard />);
  const window = Dimensions.get('window');
  const tell = (event: string, screenY: number) =>
    act(() => DeviceEventEmitter.emit(event, { endCoordinates: { screenY } }));

  tell('keyboardWillShow', window.height - 336);
  expect(root).toHaveStyle({ paddingBottom: 336 });
  // The keyboard may turn before the window does.
  tell('keyboardWillShow', 390 - 200);
  act(() => Dimensions.set({ window: { ...window, height: 390 } }));
  expect(root).toHaveStyle({ paddingBottom: 200 });
  tell('keyboardWillHide', 390);
  expect(root).toHaveStyle({ paddingBottom: 0 });
  act(() => Dimensions.set({ window }));
});
