import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image, StyleSheet, Text } from 'react-native';
import { ZNKPopup, type ZNKPopupProps } from './ZNKPopup';

const popup = (props?: ZNKPopupProps) => (
  <ZNKPopup {...props}>
    <Text>Sure?</Text>
  </ZNKPopup>
);

test('the card has a size of its own unless the caller gives it up', () => {
  const { rerender } = render(popup());
  const size = () => StyleSheet.flatten(screen.root.props.style);
  expect(size()).toMatchObject({ width: 320, maxWidth: 600, minHeight: 200 });
  rerender(popup({ width: null, minHeight: null }));
  expect(size()).toMatchObject({ width: undefined, maxWidth: 600, minHeight: undefined });
});

test.each`
  image                          | accent       | room
  ${undefined}                   | ${'#687176'} | ${40}
  ${'https://example.com/a.png'} | ${'#FFFFFF'} | ${undefined}
`('the close button and the title with the picture $image', ({ image, accent, room }) => {
  const onCloseButtonPress = jest.fn();
  render(popup({ image, title: 'Leave', showCloseButton: true, onCloseButtonPress }));
  const close = screen.getByRole('button', { name: 'Close' });
  expect(close.findAll((part) => part.props.accentColor === accent)).not.toHaveLength(0);
  fireEvent.press(close);
  expect(onCloseButtonPress).toHaveBeenCalledTimes(1);

  expect(StyleSheet.flatten(screen.getByText('Leave').props.style).marginRight).toBe(room);
  const pictures = screen.UNSAFE_queryAllByType(Image).map((picture) => picture.props.source.uri);
  expect(pictures).toEqual(image ? [image] : []);
});
