import { type ComponentType, createElement } from 'react';
import { copyStatics } from '@/platform/copyStatics';

const ignoreChange = () => undefined;

/** Connects a control to the value that its owner keeps. The control can always report a change. */
export function withControlValue<
  Props extends { onChange?: (value: never) => void },
  Statics extends object,
>(Component: ComponentType<Props> & Statics) {
  const ValueControl = (props: Props) =>
    createElement<Props>(Component, { ...props, onChange: props.onChange ?? ignoreChange });
  return copyStatics(ValueControl, Component as Statics);
}
