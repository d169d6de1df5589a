import type { ViewStyle } from 'react-native';
import type { ServerStyle } from '@/insurance/product-form/ReusableComponent';

const NUMBER = /^\s*[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?\s*$/i;

/** A style whose numbers are numbers, where the backend may have written them as texts: "16", but not "100%". */
export const convertStringNumbersToObject = (style: ServerStyle = {}): ViewStyle =>
  Object.fromEntries(
    Object.entries(style).map(([name, value]) => [
      name,
      NUMBER.test(String(value)) ? Number(value) : value,
    ]),
  );
