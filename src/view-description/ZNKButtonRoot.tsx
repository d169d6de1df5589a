import type { ComponentProps } from 'react';
import { ZNKButton } from '@/kits/znk';
import { useVintrelRoot } from '@/shared/embedded/useVintrelRoot';
import { INTERACTION_TYPE, vintrelEventNotifier } from '@/shared/embedded/vintrelEventNotifier';

interface ZNKButtonRootProps extends ComponentProps<typeof ZNKButton> {
  rootTag: number;
}

/** A button of the kit inside a screen of the host, which hears its presses. */
export function ZNKButtonRoot(props: ZNKButtonRootProps) {
  const { rootTag } = props;
  useVintrelRoot(rootTag);
  return (
    <ZNKButton
      {...props}
      onPress={() => vintrelEventNotifier.onNotify(rootTag, 'componentId', INTERACTION_TYPE.CLICK)}
    />
  );
}
