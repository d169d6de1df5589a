import type { ComponentProps } from 'react';
import { ZNKCheckbox } from '@/kits/znk';

/** What a server or a host put into the form may be any value. The box is ticked while there is one. */
export const CheckboxControl = ({ value, ...rest }: ComponentProps<typeof ZNKCheckbox>) => (
  <ZNKCheckbox {...rest} value={Boolean(value)} />
);
