import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigationController } from '@/cx/call/useNavigationController';
import { ContactUsFetchErrorView } from '@/cx/contactUs/ContactUsFetchErrorView';
import { ContactUsError } from '@/cx/contactUs/components/ContactUsError';
import { CustomerServiceUnavailableView } from '@/cx/contactUs/notices/CustomerServiceUnavailableView';
import { useCardCarousel } from '@/cx/contactUs/useCardCarousel';
import { connectCxPage } from '@/cx/shared/connectCxPage';
import { PAGE_NAME } from '@/cx/shared/cxConstants';
import { type CxPageProps, withCxPage } from '@/cx/shared/withCxPage';
import { inertWhile } from '@/kits/common/inert';
import { KZPrimitives } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';
import { DrawnLater } from '@/platform/DrawnLater';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { withLoginState } from '@/shared/screens/withLoginState';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { ContactUsLandingContent } from './ContactUsLandingContent';
import { ContactUsLandingSkeleton } from './ContactUsLandingSkeleton';
import { LandingCallTray } from './LandingCallTray';
import { useContactUsLandingPage } from './useContactUsLandingPage';

interface LandingPageProps extends CxPageProps {
  isLoggedIn: boolean;
}

/** Where a customer finds help with a booking, and every way to reach customer service. */
function LandingPage(props: LandingPageProps) {
  const { navigation, isLoggedIn } = props;
  const carousel = useCardCarousel();
  const { viewableItem, setViewableItem } = carousel;
  const landing = useContactUsLandingPage({ ...props, viewableItem, setViewableItem });
  useNavigationController();

  return (
    <>
      <View {...inertWhile(isLoggedIn && landing.isCallTrayOpen)} style={styles.page}>
        <LandingView
          navigation={navigation}
          isLoggedIn={isLoggedIn}
          landing={landing}
          carousel={carousel}
        />
      </View>
      {/* Stays whatever the page shows: it plays what a caller hears while waiting. */}
      {isLoggedIn && (
        <DrawnLater>
          <LandingCallTray navigation={navigation} landing={landing} />
        </DrawnLater>
      )}
    </>
  );
}

interface LandingViewProps extends ComponentProps<typeof ContactUsLandingContent> {
  isLoggedIn: boolean;
}

function LandingView({ isLoggedIn, ...content }: LandingViewProps) {
  const { landing } = content;
  if (landing.fetchDataError) {
    return (
      <View style={styles.error}>
        <ContactUsFetchErrorView onPressRefreshButton={landing.handleRetry} />
      </View>
    );
  }
  if (!isLoggedIn) return <LoginPrompt onPress={landing.handlePressErrorPrimaryButton} />;
  if (landing.loading) return <ContactUsLandingSkeleton />;

  const { enableCallAction, enableChatAction, enableEmailAction } = landing.maintenance;
  const canEmail = enableEmailAction && !landing.isEmailHidden;
  if (!enableCallAction && !enableChatAction && !canEmail) {
    return (
      <CustomerServiceUnavailableView
        onPressButton={landing.handlePressHelpCenterWhenAllServiceUnavailable}
        otherChannelMaintenanceCRText={landing.otherChannelMaintenanceCRText}
      />
    );
  }
  return <ContactUsLandingContent {...content} />;
}

function LoginPrompt({ onPress }: { onPress: () => void }) {
  const openRegistration = useOpeningPress(onPress);
  return (
    <ContactUsError
      title={getText('cx_contactus_error_non_login_title')}
      subtitle={getText('cx_contactus_error_non_login_subtitle')}
      primaryButton={getText('cx_contactus_error_non_login_primary_button')}
      onPressPrimaryButton={openRegistration}
    />
  );
}

const header = {
  headerStyle: { backgroundColor: KZPrimitives.KZBrand.primary },
  getFirstParams: () => ({
    title: getText('cx_contactus_page_title'),
    pageName: PAGE_NAME.HOMEPAGE,
  }),
};

export const ContactUsLandingPage = connectCxPage(
  wrapScreen(withLoginState()(withCxPage(LandingPage, header))),
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  error: { flex: 1, justifyContent: 'center', backgroundColor: 'white' },
});
