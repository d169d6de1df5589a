import { useOverlayTitle } from '@/kits/common/overlay/overlayTitle';
import { KZText } from '@/kits/kz';
import type { KZTextProps } from '@/kits/kz/components/KZText';

/** The title of a tray or a dialog, by which screen readers name it. */
export const OverlayTitle = (props: KZTextProps) => <KZText {...useOverlayTitle()} {...props} />;
