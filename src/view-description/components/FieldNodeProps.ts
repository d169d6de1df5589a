import type { Rule } from '@/form-kit/types';
import type { NodeProps } from '@/platform/viewDescription/types';
import type { ExtraData } from '../ExtraData';

/** What the component of every field reads of its node, or gets from the description. */
export interface FieldNodeProps<Part extends string = 'container'> extends NodeProps<Part> {
  id: string;
  rules?: Rule | readonly Rule[] | null;
  defaultValue?: unknown;
  extraData?: ExtraData;
}
