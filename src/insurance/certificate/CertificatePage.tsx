import { type ReactNode, type Ref, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import type { SnackbarHandle } from '@/kits/znk/controls/snackbar/createSnackbarPresenter';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import type { CompatNavigation } from '@/shared/navigation/types';
import { FakeNavBar } from './header/FakeNavBar';
import { itineraryBridge } from './itinerary/itineraryBridge';

interface CertificatePageProps {
  navigation: CompatNavigation;
  snackbar?: SnackbarHandle;
  /** Both stand in the header, and in the picture that the header's button shares. */
  title?: string;
  subtitle?: string;
  scrollRef?: Ref<ScrollView>;
  children: ReactNode;
}

/** The content of a certificate, below a header that is `certificateHeader`. */
export function CertificatePage({
  navigation,
  snackbar,
  title,
  subtitle,
  scrollRef,
  children,
}: CertificatePageProps) {
  const navBar = useRef<View>(null);
  const content = useRef<View>(null);

  const takeScreenshot = useEffectEvent(async () => {
    try {
      await itineraryBridge.shareAsScreenshot({ refs: [navBar, content] });
    } catch {
      showMessage(snackbar, getText('trip_booking_form_error_general'), 'ALERT');
    }
  });
  const tellHeader = useEffectEvent(() =>
    navigation.setParams({ title, subtitle, takeScreenshot: () => takeScreenshot() }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: it says both
  useEffect(() => {
    if (title) tellHeader();
  }, [title, subtitle]);

  return (
    <View style={styles.page}>
      <FakeNavBar ref={navBar} title={title} subtitle={subtitle} />
      <ScrollView
        ref={scrollRef}
        contentContainerStyle={{ paddingBottom: ZNKUtil.getBottomInsetHeight() }}
      >
        <View ref={content} collapsable={false} style={styles.content}>
          {children}
        </View>
      </ScrollView>
    </View>
  );
}

export const CertificateSection = ({ title }: { title: TextKey }) => (
  <ZNKText variant="title-2" accessibilityRole="header" style={styles.title}>
    {getText(title)}
  </ZNKText>
);

/** Certificates show their messages for three seconds, above their lower edge. */
export const showMessage = (
  snackbar: SnackbarHandle | undefined,
  message: string,
  variant: 'POSITIVE' | 'ALERT' = 'POSITIVE',
) => snackbar?.show({ message, variant, position: 'bottom', duration: 3000 });

const { color, spacing } = appResources;

const BACKGROUND = '#e9e9ef';

const styles = StyleSheet.create({
  // The copy of the header must not cover the header itself.
  page: { flex: 1, overflow: 'hidden', backgroundColor: BACKGROUND },
  content: { paddingBottom: spacing.m, backgroundColor: BACKGROUND },
  title: {
    marginTop: spacing.l,
    marginBottom: spacing.s,
    marginHorizontal: spacing.m,
    color: color.uiDarkPrimary,
  },
});
