import {
  type ComponentType,
  createContext,
  useCallback,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';

/** Stands for one `HandledModal`. */
type Turn = object;

/**
 * Lets the modals of a screen show one at a time, in the order in which they were asked for: the next one waits
 * until the last has left the screen.
 *
 * A screen makes one, keeps it for its life, and gives it to each `HandledModal`.
 */
export class ModalHandler {
  private wanted: Turn[] = [];
  /** A modal that opens another one over itself is here once for each window. */
  private onScreen: Turn[] = [];
  private readonly listeners = new Set<() => void>();

  private change(change: () => void) {
    change();
    for (const listener of this.listeners) listener();
  }

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  isTurnOf(turn: Turn) {
    return this.wanted[0] === turn && this.onScreen.every((shown) => shown === turn);
  }

  /** Returns how to stop waiting, or to leave the screen to the next. */
  join(turn: Turn) {
    this.change(() => this.wanted.push(turn));
    return () =>
      this.change(() => {
        this.wanted = this.wanted.filter((other) => other !== turn);
      });
  }

  /** Returns how to tell that the window has gone. */
  hold(turn: Turn) {
    this.onScreen.push(turn);
    return () => this.change(() => this.onScreen.splice(this.onScreen.indexOf(turn), 1));
  }
}

/** For what draws a window above the screen: called when it comes, it returns what to call when it has gone. */
export const WindowHoldContext = createContext<(() => () => void) | undefined>(undefined);

type HandledModalProps<Props, Name extends keyof Props> = Omit<Props, Name | 'isVisible'> & {
  /** Drawn at all times. It has to stand on the modal of one of the kits. */
  Modal: ComponentType<Props>;
  handler: ModalHandler;
  /** Whether its owner wants to see it. */
  isVisible: boolean;
  /** How the modal's own property is called that shows it, when not `isVisible`. */
  visibilityPropName?: Name;
};

/**
 * Shows a modal when it is its turn among those that share its handler. All other properties go to the modal.
 *
 *     const [modals] = useState(() => new ModalHandler());
 *     <HandledModal Modal={LoadingPopup} visibilityPropName="visible" handler={modals} isVisible={isSending} />
 *     <HandledModal Modal={ConfirmationModal} handler={modals} isVisible={isSent} primaryButtonText={…} />
 */
export function HandledModal<
  Props extends object,
  Name extends keyof Props = 'isVisible' & keyof Props,
>({
  Modal,
  handler,
  isVisible,
  visibilityPropName = 'isVisible' as Name,
  ...rest
}: HandledModalProps<Props, Name>) {
  const [turn] = useState<Turn>(() => ({}));
  const isItsTurn = useSyncExternalStore(handler.subscribe, () => handler.isTurnOf(turn));
  useLayoutEffect(() => (isVisible ? handler.join(turn) : undefined), [handler, turn, isVisible]);
  const hold = useCallback(() => handler.hold(turn), [handler, turn]);

  const props = { ...rest, [visibilityPropName]: isVisible && isItsTurn } as unknown as Props;
  return (
    <WindowHoldContext value={hold}>
      <Modal {...props} />
    </WindowHoldContext>
  );
}
