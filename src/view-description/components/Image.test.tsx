import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image, StyleSheet } from 'react-native';
import type { ComponentMap } from '@/platform/viewDescription/types';
import { ViewDescription } from '@/platform/viewDescription/ViewDescription';
import { AppComponentMap } from '../appComponentMap';
import { DefaultComponentMap } from '../defaultComponentMap';

/** Answers a question for the size of a picture; the addresses hold their sizes. */
let answers: Array<() => void>;
beforeEach(() => {
  answers = [];
  jest.spyOn(Image, 'getSize').mockImplementation(((url, onSuccess, onFailure) => {
    const [, width, height] = /(\d+)x(\d+)/.exec(url) ?? [];
    answers.push(() =>
      width ? onSuccess(Number(width), Number(height)) : onFailure?.(new Error(url)),
    );
  }) as typeof Image.getSize);
});
afterEach(() => jest.restoreAllMocks());
const answer = (asked = answers.splice(0)) =>
  act(() => {
    for (const give of asked) give();
  });

const photo = (
  imageUrl: string,
  styleSheet?: object,
  componentByName: ComponentMap = AppComponentMap,
) => (
  <ViewDescription
    componentByName={componentByName}
    data={[{ id: 'photo', componentName: 'Image', imageUrl, alt: 'A lake', styleSheet }]}
  />
);
const layOut = (width: number, height: number) =>
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width, height } } });
const drawnSize = () => {
  const picture = screen.queryByLabelText('A lake');
  const { width, height } = StyleSheet.flatten(picture?.props.style) ?? {};
  return picture && [width, height];
};

test.each([
  ['the width alone', [300, 0], [300, 200]],
  ['the height alone', [0, 100], [150, 100]],
  ['both sides', [120, 90], [120, 90]],
])('a picture of 600 x 400 in a frame that has %s', (_, [width, height], expected) => {
  render(photo('600x400.jpg'));
  layOut(0, 0);
  expect(drawnSize()).toBeNull();
  layOut(width, height);
  answer();
  layOut(640, 480);
  expect(drawnSize()).toEqual(expected);
});

test('a styled size needs no measuring, and another picture has its own proportions', () => {
  render(photo('600x400.jpg', { width: 200, height: 100 }));
  expect(drawnSize()).toEqual([200, 100]);
  expect(answers).toHaveLength(0);

  screen.rerender(photo('600x400.jpg'));
  layOut(300, 0);
  const late = answers.splice(0);
  screen.rerender(photo('100x100.jpg'));
  answer();
  answer(late);
  expect(drawnSize()).toEqual([300, 300]);
});

test('the alternative text stands in for a picture that fails, and stays', () => {
  for (const styleSheet of [{ width: 200, height: 100 }, undefined]) {
    render(photo('missing.jpg', styleSheet, DefaultComponentMap));
    if (styleSheet) fireEvent(screen.getByLabelText('A lake'), 'error');
    else layOut(300, 0);
    answer();
    expect(screen.getByText('A lake')).toBeTruthy();
    screen.rerender(photo('600x400.jpg', styleSheet, DefaultComponentMap));
    expect(screen.getByText('A lake')).toBeTruthy();
    screen.unmount();
  }
});
