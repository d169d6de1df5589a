/*
 * Puts a small in-memory ad service on `window.googletag`. It runs each command as soon as it is
 * pushed, keeps slots by element id, and on display paints a picture into the element before it
 * tells the listeners. A slot must be defined under its element id before that id is displayed,
 * and a listener must be added before then too, since past events aren't replayed.
 */
import { picture } from './offers';

type Ended = (event: { slot: unknown; isEmpty: boolean }) => void;

/** What the screens use of the ad service. */
interface AdService {
  cmd: { push: (command: () => void) => void };
  defineSlot: (unit: string, size: string, elementId: string) => unknown;
  pubads: () => { addEventListener: (name: string, hear: Ended) => void };
  enableServices: () => void;
  display: (elementId: string) => void;
}

/** Stands in for the ad service, so that nothing is asked of the real one. It has no advertisement for "/empty". */
export function installAdService() {
  // An element with this id ends a further call early, which keeps the slots and listeners
  // gathered so far.
  if (document.getElementById('google-gpt')) return;
  document.head.append(Object.assign(document.createElement('meta'), { id: 'google-gpt' }));

  const slots = new Map<string, { unit: string; addService: () => void }>();
  const listeners: Ended[] = [];
  const service: AdService = {
    cmd: { push: (command) => command() },
    defineSlot(unit, _size, elementId) {
      const slot = { unit, addService() {} };
      slots.set(elementId, slot);
      return slot;
    },
    pubads: () => ({ addEventListener: (_name, hear) => listeners.push(hear) }),
    enableServices() {},
    display(elementId) {
      const slot = slots.get(elementId);
      const isEmpty = slot?.unit === '/empty';
      const element = document.getElementById(elementId);
      if (!isEmpty && element) {
        Object.assign(element.style, {
          flex: '1',
          background: `url(${picture('beach.jpg')}) center / cover`,
        });
      }
      // Listeners also hear of an empty slot, with `isEmpty` true, and of an id whose element
      // isn't in the document.
      for (const hear of listeners) hear({ slot, isEmpty });
    },
  };
  Object.assign(window, { googletag: service });
}
