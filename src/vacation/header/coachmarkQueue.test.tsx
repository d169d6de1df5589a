import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { ZNKModal } from '@/kits/znk';
import { actionSetCoachmarkHasAppeared } from '@/shared/store/coachmarkAction';
import { createAppStore } from '@/shared/store/createAppStore';
import { CoachmarkFrame, coachmarkQueueReducerMap, useQueuedCoachmark } from './coachmarkQueue';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function Hint({ name }: { name: string }) {
  const [isShown, setIsShown] = useState(false);
  useQueuedCoachmark({ coachmarkKey: name, isWanted: true, show: () => setIsShown(true) });
  return isShown && <Text>{name}</Text>;
}

function open(isWindowOpen = false) {
  const store = createAppStore({ reducers: coachmarkQueueReducerMap });
  const draw = (hints: string[], isVisible: boolean) => (
    <Provider store={store}>
      <CoachmarkFrame>
        <ZNKModal isVisible={isVisible} />
        {hints.map((name) => (
          <Hint key={name} name={name} />
        ))}
      </CoachmarkFrame>
    </Provider>
  );
  const { rerender } = render(draw(['first', 'second', 'third'], isWindowOpen));
  return {
    see: (name: string) => act(() => void store.dispatch(actionSetCoachmarkHasAppeared(name))),
    redraw: (hints: string[], isVisible = false) => rerender(draw(hints, isVisible)),
  };
}

const getShown = () => {
  // A window leaves, then a hint comes: each is drawn at the end of a step.
  for (let step = 0; step < 3; step++) act(() => jest.advanceTimersByTime(1000));
  return screen.queryAllByText(/./).map(({ props }) => props.children);
};

test('hints come one after another, and those of pages that have gone not at all', () => {
  const { see, redraw } = open();
  expect(getShown()).toEqual(['first']);
  redraw(['first', 'third']);
  expect(getShown()).toEqual(['first']);
  see('first');
  expect(getShown()).toEqual(['first', 'third']);
});

test('no hint covers an open window', () => {
  const { redraw } = open(true);
  expect(getShown()).toEqual([]);
  redraw(['first', 'second']);
  expect(getShown()).toEqual(['first']);
});
