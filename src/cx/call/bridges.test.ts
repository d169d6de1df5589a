import { callsTo } from '@host/testing/host';
import { NativeModules } from 'react-native';
import { inAppCallBridge } from './inAppCallBridge';
import { mediaPlayerBridge } from './mediaPlayerBridge';

test('the host gets what its modules understand', () => {
  mediaPlayerBridge.playAudio();
  mediaPlayerBridge.playAudio(true);
  expect(callsTo('QVNMediaPlayer', 'playAudio')).toEqual([[false], [true]]);

  const room = { id: 'room-7', audioDevice: 'SPEAKER' as const, remoteParticipants: [] };
  inAppCallBridge.setAudioDevice(room);
  expect(callsTo('QVNSendbirdCall', 'setAudio')).toEqual([['room-7', 'SPEAKER']]);
});

test('a host without a call module fails at once, but for what never reaches it', async () => {
  NativeModules.QVNSendbirdCall = undefined;
  expect(() => inAppCallBridge.createRoom()).toThrow();
  await expect(inAppCallBridge.authenticate()).resolves.toBe(true);
  await expect(inAppCallBridge.setProximityMonitoring(false)).rejects.toThrow(
    'Not Implemented Yet',
  );
});
