import type { Animated } from 'react-native';

interface MessageMotion<Message> {
  /** Moves a message to its place, also when the one before is still there or on its way out. */
  enter: (message: Message) => Animated.CompositeAnimation;
  leave: (message: Message) => Animated.CompositeAnimation;
}

/**
 * Holds one message at a time and moves it in and out of a container. The container attaches itself with the
 * function that draws a message; once it is detached, a handle that somebody still holds keeps nothing of it
 * alive.
 */
export function createMessageHost<Message>({ enter, leave }: MessageMotion<Message>) {
  let draw: ((message?: Message) => void) | undefined;
  let shown: Message | undefined;
  let isLeaving = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function remove() {
    clearTimeout(timer);
    shown = undefined;
    draw?.();
  }

  /** Tells `onGone` also when the next message comes before this one has left. */
  function close(onGone?: () => void) {
    clearTimeout(timer);
    if (!shown || isLeaving) return;
    isLeaving = true;
    const leaving = shown;
    leave(leaving).start(() => {
      if (shown === leaving) remove();
      onGone?.();
    });
  }

  function startTime(time?: number, onTimeout = () => close()) {
    clearTimeout(timer);
    if (time !== undefined) timer = setTimeout(onTimeout, time);
  }

  return {
    getShown: () => shown,
    close,
    /** Takes the message away at once. */
    remove,

    /** The message that stands there; one that leaves doesn't. */
    getStanding: () => (isLeaving ? undefined : shown),

    /** Without a time in milliseconds the message stays until it is closed. */
    show(message: Message, time?: number, onTimeout = () => close()) {
      if (!draw) return;
      isLeaving = false;
      shown = message;
      draw(message);
      startTime(time, onTimeout);
      enter(message).start();
    },

    /** Puts a message in the place of the one that stands there, without a move. */
    replace(message: Message) {
      shown = message;
      draw?.(message);
    },

    /** Gives the message that stands there another time, from now on. */
    restartTime: (time?: number) => startTime(time),

    attach(drawMessage: (message?: Message) => void) {
      draw = drawMessage;
      return () => {
        clearTimeout(timer);
        draw = undefined;
        shown = undefined;
      };
    },
  };
}
