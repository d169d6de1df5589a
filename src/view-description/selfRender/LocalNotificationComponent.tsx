import { useEffect, useState } from 'react';
import type { TrackNode } from '@/platform/viewDescription/types';
import { localNotificationScheduler } from './localNotificationScheduler';
import { PressableState, type StateDescriptions } from './PressableState';
import { showResult } from './showResult';

interface LocalNotificationComponentProps {
  extra: {
    uniqueId: string;
    /** In the host's own form. */
    time: unknown;
    title?: string;
    message?: string;
    deepLink: string;
    reminderSetMessage?: string;
    reminderFailedSetMessage?: string;
    reminderRemovedMessage?: string;
    /** The descriptions of "DEFAULT", without a reminder, and of "SET". */
    states?: StateDescriptions;
  };
  trackingSpec?: object;
  onTrack?: TrackNode;
}

/** Sets a reminder of the phone at a press, and removes it at the next one. */
export function LocalNotificationComponent({
  extra,
  trackingSpec,
  onTrack,
}: LocalNotificationComponentProps) {
  const { uniqueId, time, title, message, deepLink, states } = extra;
  const [stateKey, setStateKey] = useState('DEFAULT');
  const [isLoading, setIsLoading] = useState(false);

  const track: TrackNode = (name, fields) => {
    if (trackingSpec) onTrack?.(name, fields);
  };

  useEffect(() => {
    async function readState() {
      setIsLoading(true);
      try {
        const { PROMO } = localNotificationScheduler.NOTIFICATION_PRODUCT_PREFIX;
        const isSet = await localNotificationScheduler.isScheduled(PROMO, uniqueId);
        setStateKey(isSet ? 'SET' : 'DEFAULT');
      } catch {
        // Without an answer there is no reminder to remove.
      } finally {
        setIsLoading(false);
      }
    }
    readState();
  }, [uniqueId]);

  function schedule(prefix: string) {
    const content = { contentMessage: message, contentTitle: title };
    localNotificationScheduler.schedule(prefix, uniqueId, time, content, deepLink, (isSet) => {
      showResult(isSet ? extra.reminderSetMessage : extra.reminderFailedSetMessage, isSet);
      if (isSet) setStateKey('SET');
      track('set', { result: isSet ? 'SUCCESS' : 'FAILED' });
    });
  }

  function cancel(prefix: string) {
    localNotificationScheduler.cancel(prefix, uniqueId);
    showResult(extra.reminderRemovedMessage, true);
    track('remove');
    setStateKey('DEFAULT');
  }

  function toggle() {
    const { PROMO } = localNotificationScheduler.NOTIFICATION_PRODUCT_PREFIX;
    if (stateKey === 'SET') cancel(PROMO);
    else schedule(PROMO);
  }

  return (
    <PressableState
      states={states}
      stateKey={stateKey}
      isLoading={isLoading}
      press={isLoading ? undefined : { deepLink, onPress: toggle }}
    />
  );
}
