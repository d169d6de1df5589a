import { useRef } from 'react';
import { useWindowDimensions, type ViewStyle } from 'react-native';
import { FieldChevron } from '@/form-kit/inputs/FieldChevron';
import { FieldRow } from '@/form-kit/inputs/FieldRow';
import type { ReadOnlyFieldProps } from '@/form-kit/inputs/ReadOnlyField';
import { TrayTrigger } from '@/form-kit/inputs/TrayField';
import { ZNKTray } from '@/kits/znk';

const ROWS = 5;

interface PickerTrayFieldProps<Option> {
  /** Of the field, and the title of its tray. */
  label?: string;
  /** Percentages. */
  options?: readonly Option[];
  /** The present one. */
  defaultValue?: Option;
  /** Called by "Save". */
  setValue?: (option: Option) => void;
  error?: string;
  /** Of the input: its `value` is the text to show. */
  inputProps?: ReadOnlyFieldProps;
  style?: ViewStyle;
}

/** A field whose percentage is chosen on a wheel. */
export function PickerTrayField<Option extends string | number>({
  label,
  options = [],
  defaultValue,
  setValue,
  error,
  inputProps,
  style,
}: PickerTrayFieldProps<Option>) {
  const { height } = useWindowDimensions();
  const start = options.find((option) => option === defaultValue) ?? options[0];
  /** What stands in the marked row of the open wheel. */
  const marked = useRef(start);
  return (
    <FieldRow style={style}>
      <ZNKTray
        title={label}
        primaryButtonText="ins_form_tray_primary_button_text"
        content={ZNKTray.SINGLE_SPINNER_TYPE}
        options={options.map((value) => ({ value, label: `${value} %` }))}
        value={start}
        accessibilityLabel={label}
        numberDisplay={ROWS}
        rowHeight={height / 3 / ROWS}
        disabled={inputProps?.disabled}
        onTrayOpen={() => {
          marked.current = start;
        }}
        onChange={(option) => {
          marked.current = option as Option;
        }}
        onPrimaryButtonPress={() => options.length > 0 && setValue?.(marked.current)}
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
