import { Keyboard, type KeyboardEvent } from 'react-native';
import { isiOS } from '@/platform/operatingSystem';

export type KeyboardMove = Pick<KeyboardEvent, 'duration' | 'easing'> & {
  endCoordinates?: { height: number };
};

/** Tells when the keyboard opens and closes. The result ends it. */
export function followKeyboard(
  onShow: (move: KeyboardMove) => void,
  onHide: (move: KeyboardMove) => void,
): () => void {
  // Only an iPhone tells before the keyboard moves.
  const subscriptions = isiOS()
    ? [
        Keyboard.addListener('keyboardWillShow', onShow),
        Keyboard.addListener('keyboardWillHide', onHide),
      ]
    : [
        Keyboard.addListener('keyboardDidShow', onShow),
        Keyboard.addListener('keyboardDidHide', onHide),
      ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
