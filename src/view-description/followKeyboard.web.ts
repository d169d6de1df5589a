import type { KeyboardMove } from './followKeyboard';

const TYPED_INTO = 'textarea, input:not([type="checkbox"])';

const move: KeyboardMove = { duration: 0, easing: 'linear', endCoordinates: { height: 0 } };

/** A browser says nothing of a keyboard. It is there while something is typed into, and covers nothing. */
export function followKeyboard(
  onShow: (move: KeyboardMove) => void,
  onHide: (move: KeyboardMove) => void,
): () => void {
  const follow = (target: EventTarget | null) => {
    const isTypedInto = target instanceof Element && target.matches(TYPED_INTO);
    if (isTypedInto) onShow(move);
    else onHide(move);
  };
  const handleFocus = ({ target }: FocusEvent) => follow(target);
  const handleBlur = ({ relatedTarget }: FocusEvent) => follow(relatedTarget);
  document.addEventListener('focusin', handleFocus);
  document.addEventListener('focusout', handleBlur);
  return () => {
    document.removeEventListener('focusin', handleFocus);
    document.removeEventListener('focusout', handleBlur);
  };
}
