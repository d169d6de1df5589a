import { Pressable } from 'react-native';
import { pickerFieldAccess } from '@/kits/znk/overlays/PickerField';
import { ReadOnlyField, type ReadOnlyFieldProps } from './ReadOnlyField';

interface PressableFieldProps extends Omit<ReadOnlyFieldProps, 'onPress'> {
  onPress: () => void;
}

/** A field that stands for a choice. Pressing it opens the place where it is made. */
export const PressableField = ({ onPress, ...field }: PressableFieldProps) => (
  <Pressable {...pickerFieldAccess(field)} disabled={field.disabled} onPress={onPress}>
    <ReadOnlyField {...field} />
  </Pressable>
);
