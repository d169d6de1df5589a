import { ZNKInputField } from '@/kits/znk';
import type { ZNKInputFieldProps } from '@/kits/znk/controls/ZNKInputField';

export interface TextControlProps extends Omit<ZNKInputFieldProps, 'onChange'> {
  onChange?: (text: string) => void;
}

/** The kit's input as the control of a field: its change is the new text. */
export const TextControl = ({ onChange, ...rest }: TextControlProps) => (
  <ZNKInputField {...rest} onChangeText={onChange} />
);
