import { useStore } from 'react-redux';
import { ModalHandler } from '@/platform/HandledModal';

const handlers = new WeakMap<object, ModalHandler>();

/** Lets all save buttons of a root share one handler: whoever saves two items in a row is asked one after another. */
export function useSaveWindows(): ModalHandler {
  const store = useStore();
  const handler = handlers.get(store) ?? new ModalHandler();
  handlers.set(store, handler);
  return handler;
}
