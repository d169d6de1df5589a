import { StyleSheet, View } from 'react-native';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isAndroid } from '@/platform/operatingSystem';

/** Stands in a header in place of the way back. */
export function CloseButton({ onPress }: { onPress: () => void }) {
  const size = isAndroid() ? 20 : 24;
  return (
    <ZNKTouchableWrapper
      smartKey="header_left"
      accessibilityLabel={getText('general_button_close')}
      hitSlop={isAndroid() ? { left: 18 } : undefined}
      onPress={onPress}
    >
      <View style={isAndroid() && styles.onAndroid}>
        <CloseIcon width={size} height={size} accentColor={appResources.color.uiLightPrimary} />
      </View>
    </ZNKTouchableWrapper>
  );
}

const styles = StyleSheet.create({
  /** Stands where the arrow of other pages does: the header has room before it. */
  onAndroid: { padding: appResources.spacing.ml, paddingLeft: 0 },
});
