import type { RootMessages } from '../rootMessages';

/** What the application has for a screen of its own that holds a root. */
export interface AppScreen {
  /** The empty screen. */
  element: HTMLElement;
  /** The launch properties that the root is to get. */
  props: object;
  /** Runs a root in a part of the screen; gives the tag under which it hears the application. */
  run: (root: string, props: object, place: Element) => number;
  messages: RootMessages;
}
