import { StyleSheet, View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { useFormState } from '@/form-kit/useFormState';
import { R, ZNKText } from '@/kits/znk';
import type { ViewDescriptionData } from '@/platform/viewDescription/types';
import { ViewDescription } from '@/platform/viewDescription/ViewDescription';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { CheckboxControl } from './CheckboxControl';
import type { FieldNodeProps } from './FieldNodeProps';
import { textOfNodes } from './textOfNodes';

interface CheckboxConditionalFieldProps
  extends FieldNodeProps<'container' | 'checkboxContainer' | 'checkbox'> {
  primary?: ViewDescriptionData;
  /** Shown while the box is ticked. */
  secondary?: ViewDescriptionData;
  checkboxLabel?: string;
}

function CheckboxConditionalField({
  id,
  primary,
  secondary,
  checkboxLabel,
  rules,
  defaultValue,
  style,
}: CheckboxConditionalFieldProps) {
  const isTicked = useFormState(({ values }) => Boolean(values[id]));
  return (
    <View style={[styles.row, style.container]}>
      <View style={styles.content}>
        <ViewDescription data={primary} onTrack={null} />
        {isTicked && <ViewDescription data={secondary} onTrack={null} />}
      </View>
      <View style={style.checkboxContainer}>
        <ZNKText style={R.typography.uiSmall}>{checkboxLabel}</ZNKText>
        <Field
          name={id}
          rules={rules}
          defaultValue={defaultValue ?? false}
          component={CheckboxControl}
          accessibilityLabel={checkboxLabel || textOfNodes(primary)}
          style={style.checkbox}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  content: { flex: 1 },
});

const defaultStyles = StyleSheet.create({
  checkboxContainer: { maxWidth: '50%', alignItems: 'flex-end', paddingVertical: R.spacing.xs },
  checkbox: { alignSelf: 'auto', padding: 0 },
});

export default withStyleProvider<'container' | 'checkboxContainer' | 'checkbox'>({
  defaultStyles,
})(CheckboxConditionalField);
