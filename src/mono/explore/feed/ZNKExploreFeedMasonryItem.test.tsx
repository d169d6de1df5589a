import { callsTo, host, setPlatform } from '@host/testing/host';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { ZNKExploreFeedMasonryItem } from './ZNKExploreFeedMasonryItem';

const item = {
  id: '88396',
  title: 'Morning prayer',
  deeplink: 'quorvanta://user/post/88396',
  media: { type: 'VIDEO', url: 'https://example.com/prayer.mp4' },
  postedTime: 0,
  // The host hands over what its backend says.
  mediaRatio: null as unknown as undefined,
  outline: { colors: null as unknown as undefined },
};

test.each([
  ['ios', item],
  ['android', JSON.stringify(item)],
] as const)('on %s the host plays the post, and hears of a press', async (os, given) => {
  setPlatform(os);
  const played: string[] = [];
  Object.assign(host.modules.VideoPlayerModule, {
    playRepeat: () => played.push('play'),
    stop: () => played.push('stop'),
  });
  // A host's list puts one post into the place of another.
  const picture = { id: '88403', media: { type: 'IMAGE', url: 'https://example.com/warung.jpg' } };
  render(<ZNKExploreFeedMasonryItem rootTag={9} item={picture} />);
  screen.rerender(<ZNKExploreFeedMasonryItem rootTag={9} item={given} />);
  for (const functionName of ['playVideo', 'stopVideo']) {
    await act(async () =>
      DeviceEventEmitter.emit('VINTREL_NATIVE_CALL_9', { functionName, callbackId: 1 }),
    );
    expect(callsTo('VintrelEventNotifier', 'onPostEvent').at(-1)).toEqual([
      9,
      1,
      functionName,
      item,
    ]);
  }
  expect(played).toEqual(['play', 'stop']);
  // A phone refuses a number outside a text.
  expect(JSON.stringify(screen.toJSON())).not.toContain('"0"');

  fireEvent.press(screen.getByRole('button', { name: 'Morning prayer' }));
  const [[deeplink]] = callsTo('QVNDeeplink', 'openURL');
  expect(callsTo('VintrelEventNotifier', 'onNotify').at(-1)).toEqual([
    9,
    item.id,
    'onItemPressed',
    { ...item, deeplink },
  ]);
});

test('what is no post shows nothing', async () => {
  render(<ZNKExploreFeedMasonryItem rootTag={9} item="{" />);
  await act(async () => {});
  expect(screen.toJSON()).toBeNull();
});
