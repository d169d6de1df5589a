import { flushSync } from 'react-dom';
import { ScrollView, type ScrollViewProps } from 'react-native';

declare module 'react-dom' {
  function flushSync(update: () => void): void;
}

/** Draws the months that a long jump leads to before the browser shows the place, not a frame later. */
export const renderScrollComponent = ({ onScroll, ...props }: ScrollViewProps) => (
  <ScrollView {...props} onScroll={(event) => flushSync(() => onScroll?.(event))} />
);
