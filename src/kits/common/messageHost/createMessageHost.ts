import type { Animated } from 'react-native';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';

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
  let isAnswered = false;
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

    /** Runs what the message offers, and lets it go. A second tap while it goes runs nothing. */
    answer(action?: () => void, onGone?: () => void) {
      if (isAnswered) return;
      const answered = shown;
      action?.();
      noteChangeUnderFinger();
      // The action may have put another message in its place.
      if (answered !== shown) return;
      isAnswered = true;
      close(onGone);
    },

    /** Takes the message away at once. */
    remove,

    /** The message that stands there; one that leaves doesn't. */
    getStanding: () => (isLeaving ? undefined : shown),

    /** Without a time in milliseconds the message stays until it is closed. */
    show(message: Message, time?: number, onTimeout = () => close()) {
      if (!draw) return;
      isLeaving = false;
      isAnswered = false;
      shown = message;
      draw(message);
      startTime(time, onTimeout);
      enter(message).start();
    },

    /** Puts a message in the place of the one that stands there, without a move. */
    replace(message: Message) {
      isAnswered = false;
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
