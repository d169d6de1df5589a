import { FlatList, StyleSheet, View } from 'react-native';
import {
  type AdditionalBenefitPageItem,
  fetchAdditionalBenefitReview,
  type PolicyRequest,
} from '@/insurance/certificate/certificateActions';
import { Foldable } from '@/insurance/certificate/Foldable';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { useQuery } from '@/insurance/shared/useQuery';
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import { CdnImage } from '@/shared/images/CdnImage';
import { ModalHeader } from '@/shared/modals/ModalHeader';
import { QueryPage } from '@/shared/queries/QueryPage';

interface AdditionalCoverageSheetProps extends PolicyRequest {
  onClose: () => void;
}

/** Fills a modal with the benefits that a policy has beside its plan’s. */
export function AdditionalCoverageSheet({
  insuranceBookingItemId,
  onClose,
}: AdditionalCoverageSheetProps) {
  const fetchReview = useInsuranceRequest(fetchAdditionalBenefitReview);
  const query = useQuery(
    ['fetchAdditionalBenefitReview', { insuranceBookingItemId }],
    async (request: PolicyRequest) => (await fetchReview(request))?.additionalBenefitPageItemList,
  );
  return (
    <View style={styles.page}>
      <ModalHeader
        title={getText('ins_itinerary_certificate_additional_coverage')}
        themeColor={color.brandKarvelBlue}
        onCloseButtonPress={onClose}
      />
      <View style={styles.body}>
        <QueryPage queries={[query]}>
          {(benefits) => (
            <FlatList
              data={benefits}
              keyExtractor={flatListKeyExtractor}
              renderItem={({ item }) => <AdditionalCoverageItem item={item} />}
              contentContainerStyle={styles.list}
            />
          )}
        </QueryPage>
      </View>
    </View>
  );
}

const AdditionalCoverageItem = ({ item }: { item: AdditionalBenefitPageItem }) => (
  <ZNKCardView>
    <Foldable
      headerStyle={styles.raised}
      chevronSize={22}
      header={
        <View style={styles.header}>
          <CdnImage source={{ uri: item.iconUrl }} resizeMode="contain" style={styles.icon} />
          <View style={styles.texts}>
            <ZNKText variant="ui-tiny">{item.title}</ZNKText>
            <ZNKText variant="ui-tiny" ink="secondary">
              {item.subtitle}
            </ZNKText>
          </View>
        </View>
      }
    >
      <ZNKText variant="ui-tiny" ink="secondary" style={styles.description}>
        {item.description}
      </ZNKText>
    </Foldable>
  </ZNKCardView>
);

const { border, color, elevation, spacing } = appResources;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightStain },
  body: { flex: 1 },
  list: { gap: spacing.xs, paddingHorizontal: spacing.xxs, paddingVertical: spacing.xs },
  raised: {
    ...elevation.container,
    padding: spacing.s,
    borderRadius: border.radius.default,
    backgroundColor: color.uiLightPrimary,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
  icon: { width: 40, height: 40 },
  texts: { flex: 1 },
  description: { padding: spacing.s },
});
