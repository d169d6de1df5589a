import { TextControl, type TextControlProps } from '@/form-kit/TextControl';
import type { WithSmartKeyProps } from '@/kits/znk';

/** A text field of a description. Its host may also fill in a number, or clear it. */
export const TextInputControl = ({ value, ...rest }: TextControlProps & WithSmartKeyProps) => (
  <TextControl {...rest} value={String(value ?? '')} />
);
