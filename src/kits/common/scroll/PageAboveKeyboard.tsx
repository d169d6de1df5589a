import { useLayoutEffect, useState } from 'react';
import {
  Keyboard,
  type KeyboardEvent,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
} from 'react-native';
import { isiOS } from '@/platform/operatingSystem';

/**
 * A page that ends where an iPhone's keyboard begins. It has to reach the lower edge of the window, or what stands on the
 * keyboard. A `KeyboardAvoidingView` would have to know what lies above the page, such as the bar of a call.
 */
export function PageAboveKeyboard({ style, ...rest }: ViewProps) {
  const { height: windowHeight } = useWindowDimensions();
  /** 0 while there is no keyboard. */
  const [keyboardTop, setKeyboardTop] = useState(0);

  // Before a field of the page can take the focus as the page opens.
  useLayoutEffect(() => {
    if (!isiOS()) return;
    let last = 0;
    const moveTo = (top: number, event: KeyboardEvent) => {
      // A phone tells it at each field. Without a change, the animation would move whatever changes next.
      if (top === last) return;
      last = top;
      Keyboard.scheduleLayoutAnimation(event);
      setKeyboardTop(top);
    };
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', (event) =>
        moveTo(event.endCoordinates.screenY, event),
      ),
      Keyboard.addListener('keyboardWillHide', (event) => moveTo(0, event)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  const paddingBottom = keyboardTop && Math.max(0, windowHeight - keyboardTop);
  return <View {...rest} style={[styles.page, style, { paddingBottom }]} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
