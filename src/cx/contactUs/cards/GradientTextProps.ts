import type { KZTextProps } from '@/kits/kz/components/KZText';

interface Point {
  x: number;
  y: number;
}

export interface GradientTextProps extends KZTextProps {
  colors: readonly string[];
  /** Where the first and the last colour lie, as shares of the text's width and height. */
  start: Point;
  end: Point;
}
