import { withSmartKey, ZNKTray } from '@/kits/znk';
import type { ZNKTrayProps } from '@/kits/znk/overlays/ZNKTray';
import { FieldChevron } from './FieldChevron';
import { FieldRow, type FieldRowProps } from './FieldRow';
import type { ReadOnlyFieldProps } from './ReadOnlyField';
import { describeCounts, StepperList, type StepperOption } from './StepperList';
import { TrayTrigger } from './TrayField';

/** The steppers of a tray, which the tray's `smartKey` names. */
export const TravelerStepperList = withSmartKey(StepperList);

interface TravelerCountFieldProps extends FieldRowProps {
  /** Of the field, and the title of its tray. */
  label?: string;
  /** A count for each of the options, such as [2, 0] for two adults. */
  value?: number[] | null;
  onChange?: (value: number[]) => void;
  error?: string;
  /** Properties of the tray, which win over the field's own. */
  trayProps: ZNKTrayProps & { options: readonly StepperOption[] };
  /** Properties of the input, which win too. */
  inputProps?: ReadOnlyFieldProps;
}

/**
 * A field that counts people of several kinds in a tray. Each step counts at once: the tray's button only closes it.
 *
 *     <Field name="travelers" component={TravelerCountField} defaultValue={[1, 0]} label={…}
 *       trayProps={{ options: [{ title: 'Adult', subtitle: 'Age 18+', minValue: 1, maxValue: 6 }, …] }} />
 */
export const TravelerCountField = ({
  label,
  value,
  onChange,
  error,
  trayProps,
  inputProps,
  ...row
}: TravelerCountFieldProps) => (
  <FieldRow {...row}>
    <ZNKTray
      title={label}
      primaryButtonText="ins_done"
      value={value}
      onChange={(counts) => onChange?.(counts as number[])}
      // The counts can be typed too.
      avoidKeyboard
      {...trayProps}
      component={TravelerStepperList}
    >
      <TrayTrigger
        value={describeCounts(trayProps.options, value)}
        label={label}
        error={error}
        renderAccessory={() => <FieldChevron isDisabled={inputProps?.disabled} />}
        {...inputProps}
      />
    </ZNKTray>
  </FieldRow>
);
