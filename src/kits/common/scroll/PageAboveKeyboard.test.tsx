import { setPlatform } from '@host/testing/host';
import { act, fireEvent, render } from '@testing-library/react-native';
import { DeviceEventEmitter, Dimensions, Text } from 'react-native';
import { PageAboveKeyboard } from './PageAboveKeyboard';

test('an iPhone’s keyboard covers nothing of a page that begins below the bar of a call', async () => {
  setPlatform('ios');
  const { getByText, root } = render(
    <PageAboveKeyboard>
      <Text>form</Text>
    </PageAboveKeyboard>,
  );
  const { height: windowHeight } = Dimensions.get('window');
  const [header, keyboard] = [161, 336];
  await act(async () => {
    const layout = { x: 0, y: 0, width: 390, height: windowHeight - header };
    fireEvent(getByText('form'), 'layout', { persist() {}, nativeEvent: { layout } });
  });
  await act(async () => {
    const endCoordinates = { screenY: windowHeight - keyboard };
    DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates });
  });
  expect(root).toHaveStyle({ paddingBottom: keyboard });
});
