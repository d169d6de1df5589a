import { act, render } from '@testing-library/react-native';
import { ScrollView, View } from 'react-native';
import { withVisibilityRootMonitor } from '@/platform/visibility/withVisibilityRootMonitor';
import { ImageCarouselMobile } from './ImageCarouselMobile';
import type { NativeVideoPlayerProps } from './NativeVideoPlayer';

const Page = withVisibilityRootMonitor(View);

const filter = (value: string) => ({ value, label: value });
const film = (id: string) => ({ id, filter: ['Bali'], itemDetail: { videoUrl: id } });

const told: string[] = [];

const Player = ({ id, subscribe }: NativeVideoPlayerProps) => {
  subscribe?.(`${id}`, {
    play: () => told.push(`play ${id}`),
    stop: () => told.push(`stop ${id}`),
  });
  return null;
};

test('cards in view are told once and play, and the last one asks for more', async () => {
  jest.useFakeTimers();
  let top = 2000;
  const getBoundingClientRect = () => ({ left: 0, top, width: 390, height: 200 });
  for (const { prototype } of [View, ScrollView])
    Object.assign(prototype, { getBoundingClientRect });
  const look = () => act(async () => jest.advanceTimersByTime(250));

  const onContentSeen = jest.fn();
  const onLoadNextItem = jest.fn();
  render(
    <Page>
      <ImageCarouselMobile
        sectionId={7}
        filters={[filter('Bali'), filter('Tokyo')]}
        items={[film('a'), film('b')]}
        onContentSeen={onContentSeen}
        onLoadNextItem={onLoadNextItem}
        NativeComponents={() => Player as never}
      />
    </Page>,
  );

  // Far below the screen.
  await look();
  expect([told, onContentSeen.mock.calls, onLoadNextItem.mock.calls]).toEqual([[], [], []]);

  top = 100;
  await look();
  await look();
  expect(told).toEqual(['play a', 'play b']);
  expect(onContentSeen.mock.calls).toEqual([
    [[film('a'), film('b')].map((item) => ({ ...item, activeFilter: 'Bali' }))],
  ]);
  expect(onLoadNextItem.mock.calls).toEqual([[7, 'Bali', undefined]]);

  top = 2000;
  await look();
  expect(told.slice(2)).toEqual(['stop a', 'stop b']);
  expect(onContentSeen).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
