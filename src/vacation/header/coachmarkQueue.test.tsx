/*
 * Draws hints in a store with the queue's reducer and checks, under fake timers, which names are
 * on the screen. Each Hint asks for its turn when it mounts and prints its name once it is told to
 * show. The tests change the tree with redraw or mark a hint as seen with see, and then call
 * getShown, which lets time pass before it reads the names.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { ZNKModal } from '@/kits/znk';
import { OpenRoot } from '@/platform/OpenRoot';
import { actionSetCoachmarkHasAppeared } from '@/shared/store/coachmarkAction';
import { createAppStore } from '@/shared/store/createAppStore';
import {
  CoachmarkFrame,
  coachmarkQueueReducerMap,
  useHintPause,
  useQueuedCoachmark,
} from './coachmarkQueue';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function Hint({ name }: { name: string }) {
  const [isShown, setIsShown] = useState(false);
  useQueuedCoachmark({ coachmarkKey: name, isWanted: true, show: () => setIsShown(true) });
  return isShown && <Text>{name}</Text>;
}

type Cover = 'a window' | 'another root' | 'a page that has failed';

function Pause() {
  useHintPause();
  return null;
}

function open() {
  const store = createAppStore({ reducers: coachmarkQueueReducerMap });
  // The store and the keys stay the same between drawings, so a hint that is drawn again keeps its
  // state and its place in the queue.
  const draw = (hints: string[], cover?: Cover) => (
    <Provider store={store}>
      <OpenRoot rootTag={1}>
        <CoachmarkFrame>
          <ZNKModal isVisible={cover === 'a window'} />
          {cover === 'a page that has failed' && <Pause />}
          {hints.map((name) => (
            <Hint key={name} name={name} />
          ))}
        </CoachmarkFrame>
      </OpenRoot>
      {cover === 'another root' && <OpenRoot rootTag={2} />}
    </Provider>
  );
  const { rerender } = render(draw(['first', 'second', 'third']));
  return {
    see: (name: string) => act(() => void store.dispatch(actionSetCoachmarkHasAppeared(name))),
    redraw: (hints: string[], cover?: Cover) => act(async () => rerender(draw(hints, cover))),
  };
}

/**
 * Each step of 1000 ms outlasts the queue's rest of 500 ms, so a hint whose turn comes in one step
 * is shown by the next.
 */
const getShown = () => {
  // A window leaves, then a hint comes: each is drawn at the end of a step.
  for (let step = 0; step < 3; step++) act(() => jest.advanceTimersByTime(1000));
  return screen.queryAllByText(/./).map(({ props }) => props.children);
};

test('hints come one after another, and those of pages that have gone not at all', async () => {
  const { see, redraw } = open();
  expect(getShown()).toEqual(['first']);
  // Unmounting the second hint takes it out of the queue, so the third moves up behind the first.
  await redraw(['first', 'third']);
  expect(getShown()).toEqual(['first']);
  // This only frees the queue: a Hint never hides its text again, hence both names below.
  see('first');
  expect(getShown()).toEqual(['first', 'third']);
});

test.each<Cover>(['a window', 'another root', 'a page that has failed'])(
  'no hint covers %s that opens just before it',
  async (cover) => {
    const { redraw } = open();
    // No time has passed since the first drawing, so the timer of the first hint is still running
    // when the cover comes.
    await redraw(['first', 'second'], cover);
    expect(getShown()).toEqual([]);
    await redraw(['first', 'second']);
    expect(getShown()).toEqual(['first']);
  },
);
