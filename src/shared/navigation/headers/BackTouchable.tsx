import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BackArrowIcon } from '@/kits/common/pictures/BackArrowIcon';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isAndroid, isWeb } from '@/platform/operatingSystem';
import { returnOnce } from '@/platform/taps/returnOnce';

export interface HeaderBackButtonProps {
  onPress?: () => void;
  disabled?: boolean;
}

/** The white back arrow of a header, in the room that its navigator leaves it. */
export function BackTouchable({
  onPress,
  disabled,
  style,
}: HeaderBackButtonProps & { style: StyleProp<ViewStyle> }) {
  const size = isAndroid() ? 20 : 24;
  return (
    <ZNKTouchableWrapper
      smartKey="header_left"
      accessibilityLabel={getText('general_back_accessibility_label')}
      disabled={disabled}
      onPress={isWeb() ? onPress : () => returnOnce(onPress)}
    >
      <View style={style}>
        <BackArrowIcon width={size} height={size} accentColor={appResources.color.uiLightPrimary} />
      </View>
    </ZNKTouchableWrapper>
  );
}
