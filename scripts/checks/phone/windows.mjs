import { isWindow } from './layout.mjs';

/** The window in which a view stands; none for those of the page itself. */
function windowAround({ parent }) {
  return !parent || isWindow(parent) ? parent : windowAround(parent);
}

/**
 * Opens windows as phones do. An iPhone shows one only while nothing else lies over the page or window that it comes
 * from. One that it refuses never comes later, unless the page drops it and asks anew.
 */
export function createWindows({ platform }, send) {
  /** Every window that was asked for: where it comes from, and whether it is there. */
  const windows = new Map();
  const opened = {
    /** Whether a sheet of the phone's own lies over the page, such as the one that shares. */
    isSheetOpen: false,
    isRefused: (window) => windows.get(window)?.isOpen === false,
    update(families) {
      const wanted = families.filter((each) => isWindow(each) && each.node.props.visible);
      for (const window of wanted) {
        if (windows.has(window)) continue;
        const from = windowAround(window);
        const isCovered =
          (from ? opened.isRefused(from) : opened.isSheetOpen) ||
          [...windows.values()].some((other) => other.isOpen && other.from === from);
        const isOpen = platform === 'android' || !isCovered;
        windows.set(window, { from, isOpen });
        if (isOpen) send(window, 'topShow', {});
      }
      // One that leaves still lies over its page while the next one asks.
      for (const window of windows.keys()) {
        if (wanted.includes(window)) continue;
        windows.delete(window);
        send(window, 'topDismiss', {});
      }
    },
  };
  return opened;
}
