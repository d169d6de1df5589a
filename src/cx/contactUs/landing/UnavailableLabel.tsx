import { StyleSheet, View } from 'react-native';
import { sorvaneColors } from '@/cx/shared/sorvaneColors';
import { KZText } from '@/kits/kz';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

/** Marks a way of contact that is closed for now. */
export function UnavailableLabel() {
  return (
    <View style={styles.frame}>
      <KZText variant="uiSmallEm" style={styles.text}>
        {getText('cx_contactus_unavailable_label')}
      </KZText>
    </View>
  );
}

const { border, spacing } = appResources;
const styles = StyleSheet.create({
  frame: {
    paddingHorizontal: spacing.xxs,
    borderWidth: border.width.thick,
    borderColor: sorvaneColors.sorvaneDarkGreyColor,
    borderRadius: border.radius.default,
  },
  text: { color: sorvaneColors.sorvaneDarkGreyColor },
});
