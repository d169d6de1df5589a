import { NativeEventEmitter } from 'react-native';
import { hostModule } from './hostModules';

/**
 * Calls the listener each time the user logs in or out, until the returned function is called. An older
 * application doesn't tell: then the app's own comings and goings must do.
 */
export function listenForLogins(listener: () => void): () => void {
  const logins = hostModule('QVNLoginStateListener');
  if (!logins) return () => {};
  const subscription = new NativeEventEmitter(logins).addListener(logins.EVENT_KEY, listener);
  return () => subscription.remove();
}
