import { useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import type { CertificateParams } from '@/insurance/certificate/useCertificate';
import { fetchClaimHistory } from '@/insurance/claim/claimActions';
import type { ClaimHistory } from '@/insurance/claim/read/claimRecords';
import { whileInFront } from '@/insurance/claim/read/whileInFront';
import { ClaimSummaryCard } from '@/insurance/my-insurance/claims/ClaimSummaryCard';
import type { ClaimSummary } from '@/insurance/my-insurance/claims/fetchMyClaim';
import {
  ROUTE_INSURANCE_CERTIFICATE,
  ROUTE_INSURANCE_CLAIM_DETAIL,
} from '@/insurance/root/insuranceRouteNames';
import { InsuranceEmptyState } from '@/insurance/shared/InsuranceEmptyState';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import { ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import { HeaderBackButton } from '@/shared/navigation/headers/HeaderBackButton';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import type { NavigationOptions, NavigationOptionsArgument } from '@/shared/navigation/types';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { ClaimHistoryFilter } from './ClaimHistoryFilter';
import { FILTER_TYPE, getPast180Days, toPeriod } from './claimHistoryPeriod';

/** The claims of the last half year, or of any other time. */
function ClaimHistoryScreen({ navigation }: NavigationProps) {
  const [period, setPeriod] = useState(() => toPeriod(getPast180Days()));
  const query = useQuery([navigation.state.key, period], useInsuranceRequest(fetchClaimHistory));
  const openClaim = whileInFront(navigation, ({ id }: ClaimSummary) =>
    navigation.push(ROUTE_INSURANCE_CLAIM_DETAIL, { insuranceClaimId: id }),
  );
  return (
    <View style={styles.page}>
      <ClaimHistoryFilter
        isLoading={query.isLoading}
        onFilterChange={(filter) =>
          setPeriod(toPeriod(filter.type === FILTER_TYPE.OTHER ? filter : getPast180Days()))
        }
      />
      <QueryPage queries={[query]}>
        {({ claimGroups = [] }) =>
          claimGroups.length > 0 ? (
            <ClaimGroups groups={claimGroups} onPress={openClaim} />
          ) : (
            <InsuranceEmptyState title={getText('ins_claim_history_empty')} />
          )
        }
      </QueryPage>
    </View>
  );
}

interface ClaimGroupsProps {
  groups: NonNullable<ClaimHistory['claimGroups']>;
  onPress: (claim: ClaimSummary) => void;
}

const ClaimGroups = ({ groups, onPress }: ClaimGroupsProps) => (
  <SectionList
    sections={groups.map((group, index) => ({
      key: flatListKeyExtractor(group, index),
      title: group.title,
      data: group.claims ?? [],
    }))}
    keyExtractor={flatListKeyExtractor}
    stickySectionHeadersEnabled={false}
    renderSectionHeader={({ section }) => (
      <ZNKText variant="title-2" accessibilityRole="header" style={styles.title}>
        {section.title}
      </ZNKText>
    )}
    renderItem={({ item }) => <ClaimSummaryCard claim={item} onPress={onPress} />}
    contentContainerStyle={{ paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight() }}
  />
);

/** Whoever came from a certificate by a link goes back to it. */
function getHeader({ navigation }: NavigationOptionsArgument): NavigationOptions {
  const title = getText('ins_claim_history_page_title');
  const { provider, insuranceBookingItemId }: CertificateParams = navigation.state.params ?? {};
  if (!provider || !insuranceBookingItemId) return { title };
  return {
    title,
    headerLeft: ({ navigate }) => (
      <HeaderBackButton
        onPress={() => navigate(ROUTE_INSURANCE_CERTIFICATE, { provider, insuranceBookingItemId })}
      />
    ),
  };
}

export const InsuranceClaimHistory = Object.assign(wrapScreen(ClaimHistoryScreen), {
  navigationOptions: getHeader,
});

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightStain },
  title: { marginHorizontal: spacing.m, marginTop: spacing.l },
});
