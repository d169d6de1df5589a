import { useEffect, useEffectEvent } from 'react';
import { PendingValueTray } from '@/form-kit/inputs/PendingValueTray';
import type { ReadOnlyFieldProps } from '@/form-kit/inputs/ReadOnlyField';
import { TrayField } from '@/form-kit/inputs/TrayField';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { R } from '@/kits/znk';
import type { ZNKTrayProps } from '@/kits/znk/overlays/ZNKTray';
import { getText } from '@/localisation/i18nFacade';
import { recordsOf } from './recordsOf';

export interface SelectOption {
  value: unknown;
  label: string;
}

interface SelectInputProps extends Omit<ReadOnlyFieldProps, 'value' | 'onChange' | 'helper'> {
  value?: unknown;
  onChange?: (value: unknown) => void;
  subtitle?: string;
  options?: SelectOption[];
  content?: ZNKTrayProps['content'];
  primaryButtonText?: string;
  secondaryButtonText?: string;
}

const Indicator = () => (
  <ChevronDownIcon width={16} height={16} accentColor={R.color.uiBluePrimary} />
);

/** Shows the chosen option and lets another one be chosen in a tray. */
export function SelectInput({
  value,
  onChange,
  subtitle,
  options: givenOptions,
  content = PendingValueTray.RADIO_BUTTON_TYPE,
  primaryButtonText,
  secondaryButtonText = getText('general_form_vd_select_field_secondary_button'),
  defaultValue: _,
  ...field
}: SelectInputProps) {
  const options = recordsOf(givenOptions);
  const chosen = value ? options.find((option) => option.value === value) : undefined;

  // What was filled in, or chosen while there were other options, may not be on offer.
  const isStale = Boolean(value) && !chosen;
  const clear = useEffectEvent(() => onChange?.(undefined));
  useEffect(() => {
    if (isStale) clear();
  }, [isStale]);

  return (
    <TrayField
      {...field}
      helper={subtitle}
      value={chosen?.label ?? ''}
      renderAccessory={Indicator}
      tray={{
        content,
        options,
        value: chosen?.value,
        onChange,
        // Without this button no choice would count.
        primaryButtonText:
          primaryButtonText || getText('general_form_vd_select_field_primary_button'),
        secondaryButtonText,
      }}
    />
  );
}
