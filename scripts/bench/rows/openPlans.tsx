/*
 * Compares the app's list of insurance plans with a hand-written FlatList that shows the same 40
 * plans. Both take their texts from the same constants, apart from some that the bare list spells
 * out itself, and both are timed until the same plan name appears. No request is made for the
 * plans; they are passed in as props.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import type { ContextType } from 'react';
import { FlatList, Text, View } from 'react-native';
import { PlanList } from '@/insurance/plans/PlanList';
import type { InsurancePlanListData } from '@/insurance/shared/insurancePlan';
import { inertNavigation, inertRoute } from '@/view-description/registry/inertNavigation';
import { type Row, ratio } from '../measure';
import { opening, untilText } from '../openView';

const ROUNDS = 61;
const PLANS = 40;

const benefits = ['Cancellation', 'Medical care', 'Luggage'].map((title) => ({
  benefitType: title,
  benefitTitle: title,
  benefitSubtitle: '<p>Up to <b>Rp 5.000.000</b> for each guest</p>',
}));

const header: InsurancePlanListData = {
  title: 'Hotel Protection',
  subtitle: 'Padma Terrace Resort',
};

/**
 * Ids count from 0 and names from 1, so planId 3 is Stay 4. All plans share one array of benefits.
 */
const plans = Array.from({ length: PLANS }, (_, index) => ({
  planId: index,
  planName: `Stay ${index + 1}`,
  price: { amount: 41_000, currency: 'IDR' },
  unitType: '/room',
  insurancePlanBenefitList: benefits,
}));

const doNothing = () => {};

const navigation = inertNavigation as unknown as ContextType<typeof NavigationContext>;

/**
 * The two contexts stand in for a navigation container and a screen, so the time of a real
 * navigator isn't counted as the list's.
 */
const Plans = () => (
  <NavigationContext value={navigation}>
    <NavigationRouteContext value={inertRoute}>
      <PlanList
        header={header}
        plans={plans}
        onCoverageClick={doNothing}
        onSelectPlanClick={doNothing}
      />
    </NavigationRouteContext>
  </NavigationContext>
);

/**
 * The price and the benefit line are written out here, while PlanList gets an amount and a piece
 * of HTML. A change to either value above has to be made here too, or the two lists no longer show
 * the same.
 */
const BarePlans = () => (
  <View style={{ flex: 1 }}>
    <Text>{header.title}</Text>
    <Text>{header.subtitle}</Text>
    <FlatList
      data={plans}
      keyExtractor={({ planId }) => String(planId)}
      renderItem={({ item }) => (
        <View>
          <Text>Rp 41.000</Text>
          <Text>{item.unitType}</Text>
          <Text>{item.planName}</Text>
          {benefits.map(({ benefitTitle }) => (
            <View key={benefitTitle}>
              <Text>{benefitTitle}</Text>
              <Text>
                Up to <Text>Rp 5.000.000</Text> for each guest
              </Text>
            </View>
          ))}
          <Text>Coverage Details</Text>
          <Text>Select</Text>
        </View>
      )}
    />
  </View>
);

/**
 * The fourth plan is among the ten rows that a FlatList draws first by default, so the bare list
 * needs no scrolling to get there.
 */
const untilShown = untilText('Stay 4');

/** How many times as long a list of insurance plans takes to open as a bare one with the same texts. */
export default async function comparePlans(): Promise<Row[]> {
  const times = await ratio(
    opening('BarePlans', BarePlans, { untilShown }),
    opening('Plans', Plans, { untilShown }),
    ROUNDS,
  );
  return [
    { what: '40 insurance plans open in', times, compared: 'the time of a bare list', atMost: 2 },
  ];
}
