/*
 * Fetches the details of an add-on plan and shows them as one scrolling page. SpeedyPlanDetailView
 * makes the request and leaves it to QueryPage to render PlanDetail with the answer. PlanDetail
 * holds the two pieces of state, the active tab and the pressed benefit. Benefit cards report a
 * press upwards, and the chosen benefit is then passed to the tray at the end of the page.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CardCarousel } from '@/insurance/shared/CardCarousel';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { SpeedyBenefit, SpeedyPlanDetail } from '@/insurance/shared/speedyAnswers';
import { fetchInsuranceSpeedyDetail } from '@/insurance/shared/speedyCheckoutActions';
import { TextTabView } from '@/insurance/shared/TextTabView';
import { useQuery } from '@/insurance/shared/useQuery';
import { ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { QueryPage } from '@/shared/queries/QueryPage';
import { BENEFIT_CARD_HEIGHT, BenefitCard } from './BenefitCard';
import { BenefitTray } from './BenefitTray';
import { HelpCenterList, HowToClaimList, TncList } from './planDetailTabs';

interface SpeedyPlanDetailViewProps {
  specId?: string | number;
  insurancePlanId?: string | number;
}

/** What add-on insurance pays, how to claim it, its terms, and who helps. */
export function SpeedyPlanDetailView({ specId, insurancePlanId }: SpeedyPlanDetailViewProps) {
  const fetchDetail = useInsuranceRequest(fetchInsuranceSpeedyDetail);
  // The currency is read anew on each render and belongs to the request, as the amounts shown
  // depend on it.
  const request = { specId, insurancePlanId, currency: UserProviderModule.getCurrency() };
  // The request travels inside the key, which is the one place where it is handed over here. A
  // value that affects the answer therefore has to be part of it.
  const query = useQuery(['fetchInsuranceDetail', request], fetchDetail);
  return <QueryPage queries={[query]}>{(detail) => <PlanDetail {...detail} />}</QueryPage>;
}

/**
 * Sections missing from the answer become empty objects, so reading their titles and spreading
 * them into the tabs doesn't fail. The three tabs are still there, though without a title.
 */
function PlanDetail({
  productDescription,
  vendorLabel,
  vendorLogo,
  benefitInfo = {},
  claimInfo = {},
  tncInfo = {},
  helpInfo = {},
}: SpeedyPlanDetail) {
  const [tab, setTab] = useState(0);
  // The chosen benefit also tells whether the tray has something to show; closing sets it back to
  // undefined.
  const [benefit, setBenefit] = useState<SpeedyBenefit>();
  // Vendor label and logo are tested with a ternary because an empty string joined with && would
  // end up directly in a View, while React Native wants strings inside a text element.
  return (
    <ScrollView>
      <View style={styles.header}>
        <ZNKText style={styles.description}>{productDescription}</ZNKText>
        <View style={styles.vendor}>
          {vendorLabel ? <ZNKText style={styles.vendorLabel}>{vendorLabel}</ZNKText> : null}
          {vendorLogo ? (
            <ZNKImage source={{ uri: vendorLogo }} resizeMode="contain" style={styles.vendorLogo} />
          ) : null}
        </View>
      </View>
      <View style={styles.benefits}>
        <ZNKText variant="title-2" style={styles.benefitText}>
          {benefitInfo.title}
        </ZNKText>
        <ZNKText variant="ui-small" ink="secondary" style={styles.benefitText}>
          {benefitInfo.description}
        </ZNKText>
        <BenefitCards benefits={benefitInfo.benefitList} onPress={setBenefit} />
      </View>
      <TextTabView
        active={tab}
        onChangeTab={setTab}
        tabs={[
          { tabTitle: claimInfo.tabTitle, render: () => <HowToClaimList {...claimInfo} /> },
          { tabTitle: tncInfo.tabTitle, render: () => <TncList {...tncInfo} /> },
          { tabTitle: helpInfo.tabTitle, render: () => <HelpCenterList {...helpInfo} /> },
        ]}
      />
      <BenefitTray benefit={benefit} onClose={() => setBenefit(undefined)} />
    </ScrollView>
  );
}

interface BenefitCardsProps {
  benefits?: SpeedyBenefit[];
  onPress: (benefit: SpeedyBenefit) => void;
}

function BenefitCards({ benefits = [], onPress }: BenefitCardsProps) {
  // Read before the early returns, since a hook has to run on every render, even if the number of
  // benefits changes between two of them.
  const { width } = useWindowDimensions();
  if (benefits.length === 0) return null;
  // A single benefit gets the full width less its padding, with no carousel to swipe.
  if (benefits.length === 1) {
    return (
      <View style={styles.onlyBenefit}>
        <BenefitCard benefit={benefits[0]} onPress={onPress} />
      </View>
    );
  }
  // The height adds spacing.s twice to match the vertical padding in styles.slides; change one and
  // the other must follow. A slide takes 85% of the window, so at a width of 400 it is 340 wide
  // and part of the next one shows.
  return (
    <CardCarousel
      data={benefits}
      renderItem={(benefit) => <BenefitCard benefit={benefit} onPress={onPress} />}
      height={BENEFIT_CARD_HEIGHT + 2 * spacing.s}
      itemWidth={0.85 * width}
      containerCustomStyle={styles.slides}
    />
  );
}

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  header: { padding: spacing.m, backgroundColor: color.brandKarvelBlue },
  description: { ...typography.uiSmall, color: color.uiLightPrimary },
  vendor: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacing.xs,
    marginTop: spacing.xs,
  },
  vendorLabel: { ...typography.uiTiny, flexShrink: 1, color: color.uiLightPrimary },
  vendorLogo: { width: 80, height: 30 },
  benefits: { paddingTop: spacing.m, paddingBottom: spacing.xs },
  benefitText: { marginHorizontal: spacing.m, marginBottom: spacing.xxs },
  onlyBenefit: { padding: spacing.s },
  slides: { paddingLeft: spacing.m, paddingVertical: spacing.s, flexGrow: 1 },
});
