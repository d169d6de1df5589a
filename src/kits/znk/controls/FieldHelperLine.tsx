import { StyleSheet, View } from 'react-native';
import { R } from '../theme/R';
import { ZNKFieldHelperText, type ZNKFieldHelperTextProps } from './ZNKFieldHelperText';

/** The helper or error line of a control that is built around a field. Without a text it takes no room. */
export function FieldHelperLine(props: ZNKFieldHelperTextProps) {
  if (!props.helperText && !props.errorText) return null;
  return (
    <View style={styles.line}>
      <ZNKFieldHelperText {...props} />
    </View>
  );
}

const styles = StyleSheet.create({ line: { marginTop: R.spacing.xxs } });
