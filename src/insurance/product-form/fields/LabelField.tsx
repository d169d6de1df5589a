import { View, type ViewStyle } from 'react-native';
import type { FieldTypeProps } from '@/insurance/product-form/ReusableComponent';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { convertStringNumbersToObject } from './convertStringNumbersToObject';

/** The height of a line, as the kit has it for its larger texts. */
const LINE = 1.4;

/** A text between the questions, which the backend lays out. */
export function LabelField({ title, microcopy, field }: FieldTypeProps<'LABEL'>) {
  const fontSize = Number(field.fontSize);
  return (
    <View style={getFrame(field)}>
      <ZNKText
        style={[
          fontSize > 0 && { fontSize, lineHeight: fontSize * LINE },
          field.color ? { color: field.color } : null,
        ]}
      >
        {title || field.labelValue}
      </ZNKText>
      {microcopy ? (
        <ZNKText variant="ui-small" style={microcopyStyle}>
          {microcopy}
        </ZNKText>
      ) : null}
    </View>
  );
}

const microcopyStyle = { marginTop: appResources.spacing.xxs };

const FRAME = /^(margin|padding|backgroundColor)/;

/** What the backend leaves empty isn't set. */
const getFrame = (field: FieldTypeProps<'LABEL'>['field']): ViewStyle =>
  convertStringNumbersToObject(
    Object.fromEntries(Object.entries(field).filter(([name, value]) => FRAME.test(name) && value)),
  );
