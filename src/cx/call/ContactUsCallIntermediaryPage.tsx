import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ContactUsErrorPage } from '@/cx/shared/ContactUsErrorPage';
import { useStatusBarProvider } from '@/cx/shared/StatusBarProvider';
import { AgentPicture } from '@/kits/common/pictures/AgentPicture';
import { KZNavigationBar, KZPrimitives, useKZTheme } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';
import { useNavigationCompat, withNavigationFocus } from '@/shared/navigation/navigationCompat';
import { PermissionRequester } from '@/shared/permissions/PermissionRequester';
import { CallIntermediaryLoadingView } from './CallIntermediaryLoadingView';
import { usePageTopInset } from './callInsets';
import { useContactUsCallIntermediary } from './useContactUsCallIntermediary';

function CallIntermediaryPage({ isFocused }: { isFocused: boolean }) {
  const { setOptions } = useNavigationCompat();
  const { KZComponents, KZPrimitives } = useKZTheme();
  const { primary } = KZPrimitives.KZBrand;
  const paddingTop = usePageTopInset();
  const { width, height } = useWindowDimensions();
  const {
    error,
    ongoingCall,
    isCallHidden,
    permissionRef,
    handleAllowedCall,
    handleDenyPermission,
    handleOnClickErrorPage,
    handleOnBackActionPress,
  } = useContactUsCallIntermediary();

  const statusBarColor = ongoingCall ? KZComponents.KZStyleSurfaceBgcolorInvert : primary;
  const { setBackgroundColor } = useStatusBarProvider(statusBarColor);
  useEffect(() => {
    // Another screen may have coloured the bar meanwhile.
    if (isFocused) setBackgroundColor(statusBarColor);
  }, [isFocused, statusBarColor, setBackgroundColor]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the header never changes.
  useLayoutEffect(() => {
    setOptions({
      header: null,
      statusBarStyle: 'light-content',
      headerStyle: { backgroundColor: primary },
    });
  }, []);

  return (
    <View
      style={{
        width,
        height,
        backgroundColor: KZComponents.KZStyleCardBgcolor,
      }}
    >
      <View style={[styles.band, { paddingTop }]}>
        <KZNavigationBar
          color="TRANSPARENT"
          title={getText('cx_contactus_call_intermediary_title')}
          subtitle={getText('cx_contactus_call_intermediary_subtitle')}
          onBackActionPress={handleOnBackActionPress}
          testID="frame-csat-survey-page-navbar"
        />
      </View>
      <PermissionRequester
        ref={permissionRef}
        onOpenCall={handleAllowedCall}
        onDenyCall={handleDenyPermission}
        titleCallPermission={getText('cx_helpcenter_outbound_call_permission_title')}
        descriptionCallPermission={getText('cx_helpcenter_outbound_call_permission_description')}
        primaryButtonTextCall={getText('cx_helpcenter_outbound_call_permission_accept_text')}
        secondaryButtonTextCall={getText('cx_helpcenter_outbound_call_permission_deny_text')}
      />
      {isCallHidden && (
        <View style={styles.picture}>
          <AgentPicture width={180} height={180} />
        </View>
      )}
      {!isCallHidden && error && (
        <ContactUsErrorPage
          title={getText('cx_agent_survey_webview_page_error_title')}
          subTitle={getText('cx_agent_survey_webview_page_error_subtitle')}
          ctaLabel={getText('cx_agent_survey_webview_page_error_button')}
          onClick={handleOnClickErrorPage}
        />
      )}
      {!isCallHidden && !error && <CallIntermediaryLoadingView />}
    </View>
  );
}

/** Starts a call for a link from outside, and closes itself after it. */
export const ContactUsCallIntermediaryPage = withNavigationFocus(CallIntermediaryPage);

const styles = StyleSheet.create({
  band: { backgroundColor: KZPrimitives.KZBrand.primary },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
