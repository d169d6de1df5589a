import { fireEvent, render, screen } from '@testing-library/react-native';
import { KZImageContainer, type KZImageContainerProps } from './KZImageContainer';

test.each<[KZImageContainerProps['aspectRatio'], number, number, number]>([
  ['16:9', 320, 180, 38.4],
  ['3:2', 300, 200, 36],
  ['AVATAR', 64, 64, 24],
])('%s is %d by %d, with a broken picture of %d', (aspectRatio, width, height, broken) => {
  render(
    <KZImageContainer
      src="https://a/b"
      alt="Bay"
      testID="bay"
      width={aspectRatio === 'AVATAR' ? 300 : width}
      aspectRatio={aspectRatio}
    />,
  );
  const picture = screen.getByLabelText('Bay');
  expect(picture).toHaveStyle({ width, height });
  fireEvent(picture, 'error');
  const drawing = screen.getByTestId('bay-error').children[0];
  expect(typeof drawing !== 'string' && drawing.props).toMatchObject({ width: broken });
});

test('a new address is loaded anew after a failure', () => {
  const container = { alt: 'Bay', testID: 'bay', aspectRatio: '3:2', width: 300 } as const;
  const faces = () => ['loading', 'error'].filter((face) => screen.queryByTestId(`bay-${face}`));
  render(<KZImageContainer {...container} src="https://a/1" />);
  expect(faces()).toEqual(['loading']);
  fireEvent(screen.getByLabelText('Bay'), 'error');
  expect(faces()).toEqual(['error']);
  screen.rerender(<KZImageContainer {...container} src="https://a/2" useOverlay />);
  expect(faces()).toEqual(['loading']);
  fireEvent(screen.getByLabelText('Bay'), 'load');
  expect(faces()).toEqual([]);
  expect(screen.getByTestId('bay-overlay')).toBeTruthy();
});
