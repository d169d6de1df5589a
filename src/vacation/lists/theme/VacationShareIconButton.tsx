import { type ComponentProps, useCallback } from 'react';
import { ShareIcon } from '@/kits/common/pictures/ShareIcon';
import { ZNKButton } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

type VacationShareIconButtonProps = ComponentProps<typeof ZNKButton.IconStart> & {
  iconColor?: string;
};

export function VacationShareIconButton({
  iconColor = appResources.color.uiLightPrimary,
  ...button
}: VacationShareIconButtonProps) {
  const Icon = useCallback(
    () => <ShareIcon width={18} height={20} accentColor={iconColor} />,
    [iconColor],
  );
  return (
    <ZNKButton.IconStart buttonStyle={appResources.style.buttonPrimary} Icon={Icon} {...button} />
  );
}
