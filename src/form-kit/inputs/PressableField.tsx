import type { ComponentType } from 'react';
import { View } from 'react-native';
import { readByButton } from '@/kits/common/press/fieldFocus';
import { type WithSmartKeyProps, ZNKTouchableWrapper } from '@/kits/znk';
import type { ZNKTouchableWrapperProps } from '@/kits/znk/controls/ZNKTouchableWrapper';
import { pickerFieldAccess } from '@/kits/znk/overlays/PickerField';
import { ReadOnlyField, type ReadOnlyFieldProps } from './ReadOnlyField';

export type TouchableProps = Omit<ZNKTouchableWrapperProps, 'children'> & WithSmartKeyProps;

interface PressableFieldProps extends Omit<ReadOnlyFieldProps, 'onPress'> {
  onPress: () => void;
  /** Of the area that takes the press. They win: a disabled field can still be pressed, and the other way round. */
  touchableProps?: TouchableProps;
  /** Draws the field in place of the kit's input. */
  FieldLook?: ComponentType<ReadOnlyFieldProps>;
}

/** A field that stands for a choice. Pressing it opens the place where it is made. */
export const PressableField = ({
  onPress,
  touchableProps,
  FieldLook = ReadOnlyField,
  ...field
}: PressableFieldProps) => (
  <ZNKTouchableWrapper
    {...pickerFieldAccess(field)}
    disabled={field.disabled}
    onPress={onPress}
    {...touchableProps}
  >
    <View>
      <View {...readByButton}>
        <FieldLook {...field} />
      </View>
    </View>
  </ZNKTouchableWrapper>
);
