import { act, renderHook } from '@testing-library/react-native';
import { isSecondTap } from './secondTap';
import { useOneAtATime } from './useOneAtATime';

test('a press runs the latest action, unless one still runs; also after one that failed', async () => {
  const answers: { resolve: (answer: string) => void; reject: (reason: Error) => void }[] = [];
  const send = jest.fn(
    (_amount: number) =>
      new Promise<string>((resolve, reject) => {
        answers.push({ resolve, reject });
      }),
  );
  const { result, rerender } = renderHook(useOneAtATime<[number], string>, {
    initialProps: async () => 'an older drawing answers',
  });
  const press = result.current;
  rerender(send);

  const first = press(1);
  await expect(press(2)).resolves.toBeUndefined();
  await act(async () => answers[0].reject(new Error('offline')));
  await expect(first).rejects.toThrow('offline');

  const second = press(3);
  await act(async () => answers[1].resolve('sent'));
  await expect(second).resolves.toBe('sent');
  expect(send.mock.calls).toEqual([[1], [3]]);
});

test('an answer that comes before the second tap of a double tap lets it start nothing', async () => {
  const { result } = renderHook(() => useOneAtATime(async () => 'refused'));
  const tap = { pageX: 100, pageY: 500 };
  isSecondTap({ ...tap, time: 1000 });
  await result.current();
  expect(isSecondTap({ ...tap, time: 1100 })).toBe(true);
  expect(isSecondTap({ ...tap, time: 1600 })).toBe(false);
});
