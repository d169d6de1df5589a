import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import icImgPlaceholderBrokenFill from '@/shared/res/images/icImgPlaceholderBrokenFill.png';
import { ImageWithFallback } from './ImageWithFallback';

const style = { width: 120, height: 80, borderRadius: 8, resizeMode: 'cover' } as const;

const photoAt = (uri?: string) => (
  <ImageWithFallback testID="photo" source={{ uri }} style={style} resizeMode="stretch" />
);

/** What is drawn, at which size, and how it fills that size. */
function drawn() {
  const { source, style, resizeMode } = screen.getByTestId('photo').props;
  const { width, height } = StyleSheet.flatten(style);
  return [source, `${width} x ${height}`, resizeMode];
}

test('a broken picture stands in until there is another address', () => {
  const reef = { uri: 'https://example.com/reef.jpg' };
  const beach = { uri: 'https://example.com/beach.jpg' };

  render(photoAt(reef.uri));
  expect(drawn()).toEqual([reef, '120 x 80', 'cover']);

  fireEvent(screen.getByTestId('photo'), 'error');
  expect(drawn()).toEqual([icImgPlaceholderBrokenFill, '24 x 24', 'contain']);
  expect(screen.root).toHaveStyle({ width: 120, height: 80, borderRadius: 8 });

  screen.rerender(photoAt(beach.uri));
  expect(drawn()).toEqual([beach, '120 x 80', 'cover']);

  screen.rerender(photoAt(''));
  expect(drawn()).toEqual([icImgPlaceholderBrokenFill, '120 x 80', 'cover']);
});
