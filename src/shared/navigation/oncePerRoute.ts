import type { ScreenPair } from './HeaderComponentContext';

/**
 * Makes something of a screen, anew only when the screen's parameters change. The navigator asks for the
 * options of all open screens whenever one is opened, and draws those again whose options aren't the same.
 */
export function oncePerRoute<Value>(make: (screen: ScreenPair) => Value) {
  const made = new WeakMap<
    ScreenPair['navigation'],
    { route: ScreenPair['route']; value: Value }
  >();
  return (screen: ScreenPair): Value => {
    const { navigation, route } = screen;
    let latest = made.get(navigation);
    if (latest?.route !== route) {
      latest = { route, value: make(screen) };
      made.set(navigation, latest);
    }
    return latest.value;
  };
}
