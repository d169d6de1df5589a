import { useRef } from 'react';
import { Field } from '@/form-kit/Field';
import type { FieldObject } from '@/form-kit/types';
import { validators } from '@/form-kit/validators';
import { getFieldLabel } from '@/insurance/product-form/fields/getFieldLabel';
import type { FieldTypeProps } from '@/insurance/product-form/ReusableComponent';
import { getText } from '@/localisation/i18nFacade';
import { UploadComponent } from './UploadComponent';
import type { UploadItem } from './UploadItem';

/** Neither one that failed nor one on its way can be sent with the form. */
const allArrived = (items?: UploadItem[] | null) =>
  items?.some(({ photo }) => !photo)
    ? getText('ins_reusable_component_upload_error_not_all_photo_success_to_upload')
    : undefined;

export function FileField({
  id,
  title,
  isMandatory,
  microcopy,
  isEnabled,
  field,
}: FieldTypeProps<'FILE'>) {
  const held = useRef<FieldObject>(null);
  return (
    <Field
      name={id}
      component={UploadComponent}
      fieldRef={(object) => {
        held.current = object;
      }}
      id={id}
      changeItems={(change) =>
        held.current?.setValue(change(held.current.getValue<UploadItem[] | undefined>() ?? []))
      }
      label={getFieldLabel({ title, isMandatory })}
      helper={microcopy}
      maxFiles={field.maxFiles}
      isEnabled={isEnabled}
      rules={isMandatory ? [validators.requiredArray, allArrived] : allArrived}
    />
  );
}
