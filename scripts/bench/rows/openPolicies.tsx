/*
 * Compares the customer's list of 50 insurance policies, made of CardList and PolicyCard, with a
 * FlatList of plain texts over the same data. Both are timed until the fourth policy's number
 * appears. The query given to CardList is a fixed object that has already been answered, so no
 * loading time enters the measure.
 */
import { FlatList, ScrollView, Text, View } from 'react-native';
import { CardList } from '@/insurance/my-insurance/CardList';
import { MyInsuranceTracking } from '@/insurance/my-insurance/MyInsuranceTracking';
import { PolicyCard } from '@/insurance/my-insurance/policies/PolicyCard';
import type { CompatNavigation } from '@/shared/navigation/types';
import { type Row, ratio } from '../measure';
import { opening, untilText } from '../openView';

const ROUNDS = 61;
const POLICIES = 50;

const policies = Array.from({ length: POLICIES }, (_, index) => ({
  policyId: index + 1,
  policyText: 'Policy No.',
  status: { text: 'Active', type: 'POSITIVE_SUBTLE' },
  title: 'Full Cover',
  subTitle: ['Toyota Avanza 1.5 G', 'Until 9 March 2027'],
  policyTags: [{ text: 'Theft' }, { text: 'Floods' }],
  renewableProduct: true,
  myPolicyAction: 'RENEW',
}));

const answered = { isLoading: false, isError: false, retry() {} };
const tracking = new MyInsuranceTracking();
/**
 * The measure only opens the list and presses nothing, so an empty object will do. A card that
 * navigates while it is drawn would need real methods here.
 */
const navigation = {} as CompatNavigation;

const Policies = () => (
  <ScrollView>
    <CardList
      query={answered}
      items={policies}
      loading={null}
      empty={null}
      renderItem={(policy) => (
        <PolicyCard policy={policy} tracking={tracking} navigation={navigation} />
      )}
    />
  </ScrollView>
);

/**
 * A FlatList draws ten rows at first by default, not all 50. The texts of a policy serve as keys,
 * so its subtitles and tags must differ from each other.
 */
const BarePolicies = () => (
  <FlatList
    data={policies}
    keyExtractor={({ policyId }) => String(policyId)}
    renderItem={({ item }) => (
      <View>
        <Text>
          {item.policyText} {item.policyId}
        </Text>
        <Text>{item.status.text}</Text>
        <Text>{item.title}</Text>
        {[...item.subTitle, ...item.policyTags.map(({ text }) => text)].map((text) => (
          <Text key={text}>{text}</Text>
        ))}
        <Text>Details</Text>
        <Text>Renew</Text>
      </View>
    )}
  />
);

/**
 * The bare list joins policyText and policyId with a space to get this very text; without the
 * space its opening would never count as shown.
 */
const untilShown = untilText('Policy No. 4');

/** How many times as long the customer's policies take to open as a bare list with the same texts. */
export default async function comparePolicies(): Promise<Row[]> {
  const times = await ratio(
    opening('BarePolicies', BarePolicies, { untilShown }),
    opening('Policies', Policies, { untilShown }),
    ROUNDS,
  );
  return [{ what: '50 policies open in', times, compared: 'the time of a bare list', atMost: 2 }];
}
