/*
 * Puts the logo and the name side by side in one accessible element, so that a screen reader meets
 * a single image with one label.
 */
import { StyleSheet, View } from 'react-native';
import { QuorvantaLogo } from '@/kits/common/pictures/QuorvantaLogo';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

/**
 * Serves as both the visible text and the label, which therefore can't drift apart.
 */
const NAME = 'Quorvanta';

/** The brand with its name, as one picture. */
export const LandingLogo = () => (
  <View accessible accessibilityRole="image" accessibilityLabel={NAME} style={styles.logo}>
    <QuorvantaLogo
      width={36}
      height={36}
      accentColor={appResources.color.brandKarvelBlue}
      fillColor={appResources.color.uiLightPrimary}
    />
    <ZNKText variant="display" ink="white" numberOfLines={1} style={styles.name}>
      {NAME}
    </ZNKText>
  </View>
);

/**
 * The fixed height keeps the row at 40, whatever the text measures.
 */
const styles = StyleSheet.create({
  logo: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: appResources.spacing.xs,
  },
  name: { fontSize: 30 },
});
