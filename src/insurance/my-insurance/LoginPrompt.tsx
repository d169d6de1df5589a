import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKButton, ZNKCardView } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { nativeNavigation } from '@/platform/nativeNavigation';
import { Notice } from './Notice';

/** Tells a guest why to log in, and offers it. */
export const LoginPrompt = (notice: ComponentProps<typeof Notice>) => (
  <ZNKCardView style={styles.card}>
    <Notice {...notice}>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <ZNKButton
            text={getText('general_login_button')}
            variant="secondary"
            onPress={() => nativeNavigation.navigateToLogin()}
          />
        </View>
        <View style={styles.button}>
          <ZNKButton
            text={getText('general_register_button')}
            onPress={() => nativeNavigation.navigateToRegister()}
          />
        </View>
      </View>
    </Notice>
  </ZNKCardView>
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  card: { marginHorizontal: spacing.m, marginTop: spacing.m },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: spacing.s },
  button: { flex: 1 },
});
