import type { Ref } from 'react';
import { StyleSheet, type View } from 'react-native';
import { BackArrowIcon } from '@/kits/common/pictures/BackArrowIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { returnOnce } from '@/platform/taps/returnOnce';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';

/** Fills its place. */
export function PromoBackButton({ ref }: { ref?: Ref<View> }) {
  const navigation = useNavigationCompat();
  return (
    <PressArea
      ref={ref}
      accessibilityRole="button"
      accessibilityLabel={getText('general_back_accessibility_label')}
      hitSlop={spacing.xs}
      onPress={() => returnOnce(navigation.goBack)}
      style={styles.button}
    >
      <BackArrowIcon accentColor={color.uiLightPrimary} />
    </PressArea>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  button: { flex: 1, justifyContent: 'center', marginLeft: spacing.xs },
});
