import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { useKZTheme } from '../theme/useKZTheme';
import { KZButton, type KZButtonProps } from './KZButton';
import { getButtonHeight } from './useButtonStyle';

export interface KZButtonIconProps
  extends Pick<
    KZButtonProps,
    | 'size'
    | 'timerDuration'
    | 'disabled'
    | 'loading'
    | 'onPress'
    | 'onTimerEnd'
    | 'iconStyle'
    | 'accessibilityLabel'
    | 'testID'
  > {
  Icon: ComponentType<PictureProps>;
  /** INVERT stands out on a dark ground. */
  role?: 'SECONDARY' | 'INVERT' | (string & {});
}

/** A round button that shows nothing but a picture. */
export function KZButtonIcon({ Icon, role, size, ...rest }: KZButtonIconProps) {
  const { KZComponents } = useKZTheme();
  const onDark = {
    backgroundColor: KZComponents.KZUiButtonBgcolorSecondaryOndark,
    activeBackgroundColor: KZComponents.KZUiButtonBgcolorSecondaryOndarkHovertap,
    color: KZComponents.KZUiButtonInkSecondaryOndark,
    borderColor: 'transparent',
  };
  return (
    <View style={{ width: getButtonHeight(size, KZComponents) }}>
      <KZButton
        {...rest}
        size={size}
        role="SECONDARY"
        stretchable
        TrailingIcon={Icon}
        buttonStyle={role === 'INVERT' ? onDark : undefined}
      />
    </View>
  );
}
