import { useEffect, useEffectEvent } from 'react';
import { NativeEventEmitter } from 'react-native';
import { hostModule } from '@/platform/hostModules';

/** Calls `onLoss` each time when the phone reports that it has no network. */
export function useConnectionLoss(onLoss: () => void): void {
  const report = useEffectEvent(({ type }: { type: string }) => {
    if (type === 'none' || type === 'unknown') onLoss();
  });
  useEffect(() => {
    const network = new NativeEventEmitter(hostModule('RNCNetInfo'));
    const subscription = network.addListener('netInfo.networkStatusDidChange', (state) =>
      report(state),
    );
    return () => subscription.remove();
  }, []);
}
