import { use } from 'react';
import { View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { EnclosingFormContext } from '@/platform/viewDescription/FormNode';
import { useAccepts } from '@/platform/viewDescription/useFault';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import type { FieldNodeProps } from '@/view-description/components/FieldNodeProps';
import { isText } from '@/view-description/components/fieldValues';
import { UploadImageControl } from './UploadImageControl';

interface UploadFileFieldProps extends FieldNodeProps {
  label: string;
}

/** Asks for a photo, and holds the id under which the backend keeps it. */
function UploadFileField({ id, label, rules, style }: UploadFileFieldProps) {
  const form = use(EnclosingFormContext);
  return (
    <View style={style.container}>
      <Field
        name={id}
        label={label}
        rules={rules}
        accepts={useAccepts(id, isText)}
        component={UploadImageControl}
        uploadId={`${form?.path}/${id}`}
      />
    </View>
  );
}

export default withStyleProvider()(UploadFileField);
