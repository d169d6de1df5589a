import { StyleSheet, View } from 'react-native';
import { KZDotLoader, KZPrimitives, KZText } from '@/kits/kz';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';

/** Shown until the call itself covers the page. */
export function CallIntermediaryLoadingView() {
  return (
    <View
      testID="frame-call-intermediary-loading"
      style={[styles.frame, { height: ZNKUtil.getScreenHeight() }]}
    >
      <KZDotLoader testID="icon-call-intermediary-loading-dots" />
      <KZText
        variant="titleNormal"
        style={styles.text}
        testID="label-call-intermediary-loading-title"
      >
        {getText('cx_contactus_call_intermediary_loading_title')}
      </KZText>
      <KZText
        ink="KZStyleTextInkSecondary"
        style={styles.text}
        testID="label-call-intermediary-loading-subtitle"
      >
        {getText('cx_contactus_call_intermediary_loading_description')}
      </KZText>
    </View>
  );
}

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', padding: KZSize.lg, gap: KZSize.sm },
  text: { textAlign: 'center' },
});
