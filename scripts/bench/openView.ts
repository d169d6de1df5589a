import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import type { RootInitialProps } from '@/shared/navigation/types';

interface Opening {
  /** What the host gives the root besides its tag. */
  props?: Omit<RootInitialProps, 'rootTag'>;
  /** Resolves once the view shows what was waited for. */
  untilShown: (view: HTMLElement) => Promise<void>;
  /** Makes the next opening as cold as this one. */
  forget?: () => void;
}

const PATIENCE = 60_000;

/** Waits until a text stands in a view, and has its place there. */
export const untilText = (text: string) => (view: HTMLElement) =>
  new Promise<void>((resolve) => {
    const observer = new MutationObserver(() => {
      if (!view.textContent?.includes(text)) return;
      observer.disconnect();
      view.getBoundingClientRect();
      resolve();
    });
    observer.observe(view, { childList: true, subtree: true });
  });

/** Opens a root as a host does and closes it again. */
export function opening(
  name: string,
  root: ComponentType<RootInitialProps>,
  { props, untilShown, forget }: Opening,
) {
  AppRegistry.registerComponent(name, () => root);
  return async () => {
    const view = document.body.appendChild(document.createElement('div'));
    view.style.cssText = 'display: flex; width: 390px; height: 844px';
    const shown = untilShown(view);
    const start = performance.now();
    const application = AppRegistry.runApplication(name, {
      rootTag: view,
      initialProps: { rootTag: 1, ...props },
    }) as unknown as { unmount(): void };
    let alarm = 0;
    const late = new Promise<never>((_, reject) => {
      const complain = () => reject(new Error(`${name} shows only "${view.textContent}".`));
      alarm = window.setTimeout(complain, PATIENCE);
    });
    await Promise.race([shown, late]);
    const duration = performance.now() - start;
    clearTimeout(alarm);
    application.unmount();
    view.remove();
    forget?.();
    // What closing leaves to do must not count for the next opening.
    await new Promise((resolve) => setTimeout(resolve, 5));
    return duration;
  };
}
