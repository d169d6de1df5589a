import { StyleSheet, View } from 'react-native';
import { ZNKButton } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { useIsUploading } from './upload/PhotoUploads';

/** Sends the form of a page, once its photos have arrived. */
export const FormFooter = ({ onSubmit }: { onSubmit: () => void }) => (
  <View style={styles.footer}>
    <ZNKButton
      variant={ZNKButton.VARIANT.MAIN_CTA}
      text={getText('cx_helpcenter_submit_button')}
      loading={useIsUploading()}
      onPress={onSubmit}
      style={styles.submit}
    />
  </View>
);

const styles = StyleSheet.create({
  footer: { padding: appResources.spacing.m },
  submit: { height: 48 },
});
