import { StyleSheet, View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { withValidation } from '../withValidation';
import { type NativeElementProps, NativeElementView } from './NativeElementView';

interface NativeFieldProps extends Pick<NativeElementProps, 'nativeID' | 'data'> {
  value?: unknown;
  errorMessage?: string;
  onChange?: (value: unknown) => void;
}

const NativeField = ({ nativeID, data, value, errorMessage, onChange }: NativeFieldProps) => (
  <NativeElementView
    nativeID={nativeID}
    data={{ ...data, value, errorMessage }}
    style={styles.element}
    onChange={({ nativeEvent }) => onChange?.(nativeEvent.value)}
  />
);

const ValidatedField = withValidation(Field<NativeFieldProps>);

interface RegistryFieldViewProps extends Omit<NativeElementProps, 'onChange'> {
  id: string;
}

/** A field of the form around it whose input the host draws. */
export const RegistryFieldView = ({ style, ...rest }: RegistryFieldViewProps) => (
  <View style={style}>
    <ValidatedField {...rest} key={rest.id} name={rest.id} component={NativeField} />
  </View>
);

const styles = StyleSheet.create({ element: { flexGrow: 1 } });
