import { fireEvent, render, screen } from '@testing-library/react-native';
import { I18nManager, Image } from 'react-native';
import { ZNKImage } from '@/platform/ZNKImage';
import { resizeImage } from './resizeImage';

const resizeUri = (address: string, { width, height }: { width: number; height: number }) =>
  `${address}?${width}x${height}`;
const source = { uri: 'https://pictures.example/a.png' };
const layout = (width: number, height: number) => ({ nativeEvent: { layout: { width, height } } });
const shown = () => screen.getByTestId('picture').props.source;

test.each([
  ['the picture of the kit', ZNKImage],
  ['a wrapped picture', resizeImage(Image)],
])('%s loads a copy that fits', (_name, Picture) => {
  const onLayout = jest.fn();
  const size = { width: 40, height: 30 };
  const props = { testID: 'picture', source, resizeUri, onLayout };

  render(<Picture {...props} style={size} />);
  expect(shown()).toEqual({ uri: 'https://pictures.example/a.png?40x30' });

  render(<Picture {...props} style={{ width: '100%', height: 30 }} />);
  // An iPhone would report an error for a source without an address.
  expect(shown()).toEqual([]);
  fireEvent(screen.getByTestId('picture'), 'layout', layout(320, 30));
  expect(shown()).toEqual({ uri: 'https://pictures.example/a.png?320x30' });
  expect(onLayout).toHaveBeenCalledTimes(1);

  render(<Picture {...props} resizeUri={undefined} />);
  expect(shown()).toEqual(source);
});

test('a picture that shows a direction turns around with the layout', () => {
  const isRTL = jest.spyOn(I18nManager, 'getConstants');
  const mirrored = { transform: [{ scaleX: -1 }] };
  const icon = <ZNKImage testID="picture" source={source} flipOnRTL style={{ width: 16 }} />;

  render(icon);
  expect(screen.getByTestId('picture')).not.toHaveStyle(mirrored);

  isRTL.mockReturnValue({ isRTL: true, doLeftAndRightSwapInRTL: true });
  render(icon);
  expect(screen.getByTestId('picture')).toHaveStyle({ width: 16, ...mirrored });
});
