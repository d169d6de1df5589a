import { DeviceEventEmitter, NativeModules, Platform } from 'react-native';
import { createStandInHost, defaultSettings, type HostSettings } from '../standInHost';

/** The phone application of the test that runs. Each test starts with a fresh one. */
export let host = createStandInHost();

export function installHost(): void {
  host = createStandInHost({}, (name, body) => DeviceEventEmitter.emit(name, body));
  Object.assign(NativeModules, host.modules);
  setPlatform('ios');
}

/** Lets the system believe that it runs on this platform, with these settings of the host. */
export function setPlatform(os: HostSettings['os'], settings: Partial<HostSettings> = {}): void {
  Platform.OS = os as typeof Platform.OS;
  Object.assign(host.settings, defaultSettings, settings, { os });
}

/** The arguments of every call to one function of the host, in order. */
export function callsTo(module: string, method: string): unknown[][] {
  return host.calls
    .filter((call) => call.module === module && call.method === method)
    .map((call) => call.args);
}
