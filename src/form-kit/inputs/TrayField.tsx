import { View } from 'react-native';
import { trayFieldAccess } from '@/kits/znk/overlays/PickerField';
import type { ZNKTrayProps } from '@/kits/znk/overlays/ZNKTray';
import { isWeb } from '@/platform/operatingSystem';
import { PendingValueTray } from './PendingValueTray';
import { ReadOnlyField, type ReadOnlyFieldProps } from './ReadOnlyField';

/** A field that opens the tray around it. */
export const TrayTrigger = (field: ReadOnlyFieldProps) => (
  // In a browser the tray's own opener is the button.
  <View {...(!isWeb() && trayFieldAccess(field))}>
    <ReadOnlyField {...field} />
  </View>
);

interface TrayFieldProps extends ReadOnlyFieldProps {
  /** Holds the value that `value` shows as a text. */
  tray: ZNKTrayProps;
}

/** A field whose value is chosen in a tray, which its label is the title of. */
export const TrayField = ({ tray, ...field }: TrayFieldProps) => (
  <PendingValueTray title={field.label} {...tray}>
    <TrayTrigger {...field} />
  </PendingValueTray>
);
