import type { StyleProp, ViewStyle } from 'react-native';
import { nativeView } from '@/platform/nativeView';

export interface NativeElementProps {
  nativeID?: string;
  id?: string;
  /** The fields of the node; for a field of a form also its value and its error text. */
  data: Record<string, unknown>;
  style?: StyleProp<ViewStyle>;
  validations?: unknown;
  onChange?: (event: { nativeEvent: { value: unknown } }) => void;
}

/** The place of a node that the host draws with an element of its own. */
export const NativeElementView = nativeView<NativeElementProps>('VintrelElement');
