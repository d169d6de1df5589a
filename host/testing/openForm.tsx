import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import type {
  ViewDescriptionHandle,
  ViewDescriptionNode,
  ViewDescriptionProps,
} from '@/platform/viewDescription/types';
import AppViewDescription, {
  ZNKViewDescriptionContainer,
} from '@/view-description/AppViewDescription';

/** Shows a described form with these fields, once the data that they read is there. */
export async function openForm(
  fields: ViewDescriptionNode[],
  props?: Partial<ViewDescriptionProps>,
) {
  const handle = createRef<ViewDescriptionHandle>();
  const children = fields.map((field) => ({ type: 'FIELD', ...field }));
  const data = [{ id: 'form', componentName: 'SimpleForm', type: 'FORM', children }];
  const draw = (changes?: Partial<ViewDescriptionProps>) => (
    <ZNKViewDescriptionContainer>
      <AppViewDescription ref={handle} data={data} {...props} {...changes} />
    </ZNKViewDescriptionContainer>
  );
  const view = render(draw());
  await act(async () => {});
  return {
    getValues: () => handle.current?.getValues().form,
    validate() {
      let errors: unknown;
      act(() => {
        errors = handle.current?.validate().form;
      });
      return errors;
    },
    redraw: (changes: Partial<ViewDescriptionProps>) => view.rerender(draw(changes)),
  };
}
