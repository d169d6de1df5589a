import { type PropsWithChildren, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { usePageTopInset } from '@/cx/call/callInsets';
import { inertWhile } from '@/kits/common/inert';
import { BackArrowIcon } from '@/kits/common/pictures/BackArrowIcon';
import { KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';
import { returnOnce } from '@/platform/taps/returnOnce';
import { useHardwareBack } from '@/platform/useHardwareBack';
import type { CompatNavigation } from '@/shared/navigation/types';
import { ContactUsChatEntryPointLayoutContext } from './ContactUsChatEntryPointLayoutContext';
import { InputManualBIDModal } from './InputManualBIDModal';

interface LayoutProps {
  title: string;
  subtitle?: string;
  navigation: CompatNavigation;
  onBack?: () => void;
}

/** From this offset on, content lies visibly under the bar. */
const SCROLLED = 10;

/** One view of the chat entry page: its bar, its content, and the question for a booking id above both. */
export function ContactUsChatEntryPointLayout({
  title,
  subtitle,
  navigation,
  onBack,
  children,
}: PropsWithChildren<LayoutProps>) {
  const { KZComponents } = useKZTheme();
  const paddingTop = usePageTopInset();
  const [showInputManualBIDModal, setShowInputManualBIDModal] = useState(false);
  const [isScrolled, setIsScrolled] = useState(false);
  const layout = useMemo(
    () => ({ showInputManualBIDModal, setShowInputManualBIDModal }),
    [showInputManualBIDModal],
  );

  function goBack() {
    if (showInputManualBIDModal) setShowInputManualBIDModal(false);
    else onBack?.();
  }
  useHardwareBack(() => {
    goBack();
    return true;
  });

  return (
    <ContactUsChatEntryPointLayoutContext value={layout}>
      <View
        {...inertWhile(showInputManualBIDModal)}
        style={[styles.page, { paddingTop, backgroundColor: KZComponents.KZStyleSurfaceBgcolor }]}
      >
        <View
          testID="frame-navigation-bar"
          style={[
            styles.bar,
            {
              borderBottomWidth: isScrolled ? LINE : 0,
              // Nothing moves when the line shows.
              paddingBottom: isScrolled ? 0 : LINE,
              borderBottomColor: KZComponents.KZStyleLineBordercolorSubtle,
            },
          ]}
        >
          <ZNKTouchableWrapper
            accessibilityLabel={getText('general_back_accessibility_label')}
            onPress={() => returnOnce(goBack)}
            testID="button-navigation-back"
          >
            <View style={styles.back}>
              <BackArrowIcon accentColor={KZComponents.KZStyleIconInkPrimary} />
            </View>
          </ZNKTouchableWrapper>
          <View style={styles.titles}>
            <KZText variant="titleSmall" numberOfLines={1} testID="label-navigation-bar-title">
              {title}
            </KZText>
            {subtitle ? (
              <KZText
                variant="uiNormal"
                ink="KZStyleTextInkSecondary"
                numberOfLines={1}
                testID="label-navigation-bar-subtitle"
              >
                {subtitle}
              </KZText>
            ) : null}
          </View>
        </View>
        <ScrollView
          onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > SCROLLED)}
          scrollEventThrottle={16}
          contentContainerStyle={[
            styles.scrolled,
            { paddingBottom: ZNKUtil.getBottomInsetHeight() },
          ]}
        >
          {children}
        </ScrollView>
      </View>
      <InputManualBIDModal
        isVisible={showInputManualBIDModal}
        navigation={navigation}
        onClose={() => setShowInputManualBIDModal(false)}
      />
    </ContactUsChatEntryPointLayoutContext>
  );
}

const LINE = 1;

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: KZSize.xl5 },
  back: { padding: KZSize.lg },
  titles: { flex: 1, gap: 2, paddingRight: KZSize.lg },
  scrolled: { flexGrow: 1 },
});
