import { useState } from 'react';
import { ZNKTray } from '@/kits/znk';
import type { ZNKTrayProps } from '@/kits/znk/overlays/ZNKTray';

/** A tray whose choice counts only when its primary button is pressed. */
function Tray({ value, onChange, ...tray }: ZNKTrayProps) {
  const [committed, setCommitted] = useState(value);
  const [pending, setPending] = useState(value);
  if (!Object.is(value, committed)) {
    setCommitted(value);
    setPending(value);
  }
  const forget = () => setPending(value);
  return (
    <ZNKTray
      {...tray}
      value={pending}
      onChange={setPending}
      onPrimaryButtonPress={() => onChange?.(pending)}
      onSecondaryButtonPress={forget}
      onDismiss={forget}
    />
  );
}

const { RADIO_BUTTON_TYPE, CHECKBOX_TYPE, SINGLE_SPINNER_TYPE } = ZNKTray;

export const PendingValueTray = Object.assign(Tray, {
  RADIO_BUTTON_TYPE,
  CHECKBOX_TYPE,
  SINGLE_SPINNER_TYPE,
});
