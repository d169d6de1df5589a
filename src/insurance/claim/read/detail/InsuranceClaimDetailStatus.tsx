import { ScrollView, StyleSheet } from 'react-native';
import { fetchClaimDetailStatus } from '@/insurance/claim/claimActions';
import type { MadeClaimParams } from '@/insurance/claim/read/claimRecords';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { ClaimStatusTimeline } from './ClaimStatusTimeline';

/** What has happened to a claim until now. */
function ClaimDetailStatusScreen({ navigation }: NavigationProps) {
  const { insuranceClaimId }: MadeClaimParams = navigation.state.params ?? {};
  const query = useQuery(
    [navigation.state.key, { insuranceClaimId }],
    useInsuranceRequest(fetchClaimDetailStatus),
  );
  return (
    <QueryPage queries={[query]}>
      {({ entries = [] }) => (
        <ScrollView
          style={styles.page}
          contentContainerStyle={[
            styles.content,
            { paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight() },
          ]}
        >
          <ClaimStatusTimeline entries={entries} />
        </ScrollView>
      )}
    </QueryPage>
  );
}

export const InsuranceClaimDetailStatus = Object.assign(wrapScreen(ClaimDetailStatusScreen), {
  navigationOptions: () => ({ title: getText('ins_claim_detail_status_page_title') }),
});

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  content: { padding: spacing.m },
});
