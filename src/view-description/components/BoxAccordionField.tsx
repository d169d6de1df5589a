import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import Accordion from './Accordion';
import type { FieldNodeProps } from './FieldNodeProps';

interface BoxProps {
  title?: string;
}

const Box = ({ title, children }: PropsWithChildren<BoxProps>) => (
  <Accordion title={title} collapsibleIconType="cross">
    {children}
  </Accordion>
);

interface BoxAccordionFieldProps extends FieldNodeProps, BoxProps {
  /** The value of the field. The box itself always starts closed. */
  isCollapsed?: unknown;
}

const BoxAccordionField = ({
  id,
  title,
  isCollapsed,
  defaultValue,
  rules,
  style,
  children,
}: BoxAccordionFieldProps) => (
  <View style={style.container}>
    <Field
      name={id}
      rules={rules}
      defaultValue={isCollapsed || defaultValue}
      component={Box}
      title={title}
    >
      {children}
    </Field>
  </View>
);

export default withStyleProvider()(BoxAccordionField);
