import type { ComponentProps } from 'react';
import { FieldRow } from '@/form-kit/inputs/FieldRow';
import { ZNKDatePicker } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { UserProviderModule } from '@/platform/UserProviderModule';

/** The kit's picker in the customer's language, with a clock of 24 hours. */
export const ClockPicker = (picker: ComponentProps<typeof ZNKDatePicker>) => (
  <FieldRow>
    <ZNKDatePicker
      locale={UserProviderModule.getLanguage()}
      is24Hour
      iosDoneText={getText('insurance_done_label_tray_date')}
      iosCancelText={getText('insurance_cancel_label_tray_date')}
      {...picker}
    />
  </FieldRow>
);
