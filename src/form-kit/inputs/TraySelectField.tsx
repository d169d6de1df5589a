import { useEffect, useEffectEvent, useState } from 'react';
import { ZNKTray } from '@/kits/znk';
import type { ZNKTrayProps } from '@/kits/znk/overlays/ZNKTray';
import { FieldChevron } from './FieldChevron';
import { FieldRow, type FieldRowProps } from './FieldRow';
import type { ReadOnlyFieldProps } from './ReadOnlyField';
import { TrayTrigger } from './TrayField';

interface TraySelectFieldProps extends FieldRowProps {
  /** Of the field, and the title of its tray. */
  label: string;
  /** That of the chosen option. */
  value?: unknown;
  onChange?: (value: unknown) => void;
  error?: string;
  /** Properties of the tray, which win over the field's own: `content`, `options`, `disabled`. */
  trayProps?: ZNKTrayProps & { options?: readonly { value: unknown }[] };
  /** Properties of the input, which win too. Its `value` is the text to show: the field knows no labels. */
  inputProps?: ReadOnlyFieldProps;
}

/**
 * A field whose value is chosen in a tray and taken over by "Save"; left in any other way, the tray changes nothing.
 * A single option is chosen at once.
 *
 *     <Field name="period" component={TraySelectField} label={…} trayProps={{ options }}
 *       inputProps={{ value: options.find(({ value }) => value === period)?.label }} />
 */
export function TraySelectField({
  label,
  value,
  onChange,
  error,
  trayProps,
  inputProps,
  ...row
}: TraySelectFieldProps) {
  /** What was pressed in the open tray. */
  const [pending, setPending] = useState<{ value: unknown }>();

  const options = trayProps?.options ?? [];
  const chooseOnly = useEffectEvent(() => {
    if (options.length === 1) onChange?.(options[0].value);
  });
  useEffect(() => chooseOnly(), []);

  const save = () => {
    if (pending && pending.value !== value) onChange?.(pending.value);
    setPending(undefined);
  };

  return (
    <FieldRow {...row}>
      <ZNKTray
        title={label}
        primaryButtonText="ins_form_tray_primary_button_text"
        value={pending ? pending.value : value}
        onChange={(chosen) => setPending({ value: chosen })}
        onPrimaryButtonPress={save}
        onDismiss={() => setPending(undefined)}
        {...trayProps}
      >
        <TrayTrigger
          label={label}
          error={error}
          renderAccessory={() => <FieldChevron isDisabled={inputProps?.disabled} />}
          {...inputProps}
        />
      </ZNKTray>
    </FieldRow>
  );
}
