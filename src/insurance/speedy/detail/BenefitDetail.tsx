import { useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { BenefitTray } from '@/insurance/booking-provider/BenefitTray';
import {
  HelpCenterList,
  HowToClaimList,
  TncList,
} from '@/insurance/booking-provider/planDetailTabs';
import { ImageOrFallback } from '@/insurance/shared/ImageOrFallback';
import { ACTION_CATEGORY } from '@/insurance/shared/insuranceTrackingNames';
import type { SpeedyBenefit, SpeedyPlanDetail } from '@/insurance/shared/speedyAnswers';
import { useSpeedyCheckoutV2Tracking } from '@/insurance/speedy/SpeedyCheckoutV2Tracking';
import { useRoomUnder } from '@/insurance/speedy/useRoomUnder';
import type { ScrollEvent } from '@/kits/common/scroll/useScrollRest';
import { KZText } from '@/kits/kz';
import { KZPrimitives } from '@/kits/kz/theme/KZPrimitives';
import { appResources } from '@/kits/znk/theme/appResources';
import { findActiveSection } from './findActiveSection';
import { SpeedyBenefitCard } from './SpeedyBenefitCard';
import { SpeedyDetailFooter, type SpeedyDetailFooterProps } from './SpeedyDetailFooter';
import { SpeedySection } from './SpeedySection';
import { SpeedyTabBar } from './SpeedyTabBar';

interface BenefitDetailProps {
  detail: SpeedyPlanDetail;
  footer: SpeedyDetailFooterProps;
  trackingDetailSpec: object;
}

/** Of the tabs, in their order. */
const categories = [
  ACTION_CATEGORY.SPEEDY_BENEFIT_COVERAGE_TAB,
  ACTION_CATEGORY.SPEEDY_BENEFIT_TNC_TAB,
  ACTION_CATEGORY.SPEEDY_BENEFIT_CLAIM_TAB,
  ACTION_CATEGORY.SPEEDY_BENEFIT_HELP_TAB,
] as const;

/** A page whose tabs lead to its sections and follow how far it is scrolled. */
export function BenefitDetail({ detail, footer, trackingDetailSpec }: BenefitDetailProps) {
  const { benefitInfo = {}, tncInfo = {}, claimInfo = {}, helpInfo = {} } = detail;
  const tracking = useSpeedyCheckoutV2Tracking();
  const scroll = useRef<ScrollView>(null);
  const offsets = useRef<(number | undefined)[]>(categories.map(() => undefined));
  const [activeTab, setActiveTab] = useState(0);
  const [benefit, setBenefit] = useState<SpeedyBenefit>();
  const { room, onLayout } = useRoomUnder(100);

  const beginTab = (index: number) => ({
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      offsets.current[index] = nativeEvent.layout.y;
    },
  });
  const goToTab = (index: number) => {
    const y = offsets.current[index];
    if (y !== undefined) scroll.current?.scrollTo({ y, animated: true });
  };
  const followScroll = ({ nativeEvent }: ScrollEvent) => {
    const index = findActiveSection(offsets.current, nativeEvent);
    if (index < 0 || index === activeTab) return;
    tracking.trackBenefitTab(categories[index], trackingDetailSpec);
    setActiveTab(index);
  };

  return (
    <View style={styles.page}>
      <SpeedyTabBar
        items={[benefitInfo, tncInfo, claimInfo, helpInfo].map(({ tabTitle }) => tabTitle)}
        activeTab={activeTab}
        onTabClick={goToTab}
      />
      <ScrollView ref={scroll} scrollEventThrottle={16} onScroll={followScroll}>
        <SpeedySection title={detail.productTitle} {...beginTab(0)}>
          <KZText variant="paragraphNormal">{detail.productDescription}</KZText>
        </SpeedySection>
        <SpeedySection
          title={benefitInfo.title}
          headerRight={detail.vendorLogoDark ? <Vendor {...detail} /> : undefined}
        >
          <View style={styles.benefits}>
            {benefitInfo.benefitList?.map((item) => (
              <SpeedyBenefitCard
                key={item.benefitTitle}
                title={item.benefitTitle}
                coverages={item.coverageList}
                readMoreLabel={item.benefitReadMore}
                onClickReadMore={() => {
                  tracking.trackBenefitDetailClick(trackingDetailSpec);
                  setBenefit(item);
                }}
              />
            ))}
          </View>
        </SpeedySection>
        <SpeedySection title={tncInfo.title} {...beginTab(1)}>
          <TncList {...tncInfo} />
        </SpeedySection>
        <SpeedySection title={claimInfo.title} {...beginTab(2)}>
          <HowToClaimList {...claimInfo} />
        </SpeedySection>
        <SpeedySection title={helpInfo.helpTitle} {...beginTab(3)}>
          <HelpCenterList {...helpInfo} />
          <View style={{ height: room }} />
        </SpeedySection>
      </ScrollView>
      <SpeedyDetailFooter {...footer} onLayout={onLayout} />
      <BenefitTray
        benefit={benefit}
        onClose={() => {
          tracking.trackBenefitDetailClose(trackingDetailSpec);
          setBenefit(undefined);
        }}
      />
    </View>
  );
}

const Vendor = ({ vendorLabel, vendorLogoDark }: SpeedyPlanDetail) => (
  <View style={styles.vendor}>
    <KZText ink="KZStyleTextInkSecondary" style={styles.vendorLabel}>
      {vendorLabel}
    </KZText>
    <ImageOrFallback
      source={{ uri: vendorLogoDark }}
      fallbackComponent={<View style={[styles.logo, styles.noLogo]} />}
      resizeMode="contain"
      style={styles.logo}
    />
  </View>
);

const { KZSize } = KZPrimitives;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightPrimary },
  benefits: { gap: KZSize.sm },
  /** A long label leaves room for the title. */
  vendor: { flexDirection: 'row', alignItems: 'center', maxWidth: '60%', gap: KZSize.sm },
  vendorLabel: { flexShrink: 1 },
  logo: { width: 80, height: 30 },
  noLogo: { backgroundColor: appResources.color.uiLightNeutral },
});
