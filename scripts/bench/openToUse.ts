import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

const PATIENCE = 60_000;

/** Lets everything happen that a change has caused. */
export const settle = () =>
  new Promise((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = resolve;
    port2.postMessage(0);
  });

export const pause = (milliseconds: number) =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Waits for an element of one page, be it in the view or in a window above. */
export type Find = (selector: string, text?: string) => Promise<HTMLElement>;

/** Opens a page that stays, beside the others that are open. */
export function openToUse(name: string, Page: ComponentType): Find {
  const others = new Set(document.body.children);
  const view = document.body.appendChild(document.createElement('div'));
  view.style.cssText = 'display: flex; width: 390px; height: 844px';
  AppRegistry.registerComponent(name, () => Page);
  AppRegistry.runApplication(name, { rootTag: view, initialProps: { rootTag: 1 } });

  return async (selector, text = '') => {
    for (const end = performance.now() + PATIENCE; performance.now() < end; await pause(10)) {
      const own = Array.from(document.body.children).filter((child) => !others.has(child));
      const found = own
        .flatMap((child) => Array.from(child.querySelectorAll<HTMLElement>(selector)))
        .find(({ textContent }) => textContent?.includes(text));
      if (found) return found;
    }
    throw new Error(`${name} has no ${selector} "${text}", only "${view.textContent}".`);
  };
}
