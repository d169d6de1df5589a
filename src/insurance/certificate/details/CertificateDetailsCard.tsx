/*
 * Fills the common DetailsCard from a policy and chooses what to draw as its insured. The product
 * type is looked up in insuredByProduct: an entry there draws a vehicle, a home or a holder with
 * an insured person from its own part of the policy, and a type without an entry gets
 * InsuredPersonList. The documents are built here as rows with a link, whose press opens the
 * address and then reports the position. The card keeps no data of its own, so everything shown
 * follows from the props.
 */
import { memo, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InsuranceDetailInfo } from '@/insurance/certificate/insuranceDetailInfo';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { linkingUtils } from '@/shared/links/linkingUtils';
import { DetailsCard } from './DetailsCard';
import { HolderAndInsuredSection } from './HolderAndInsuredSection';
import { InsuredCarSection, InsuredHomeSection, InsuredVehicleSection } from './InsuredObjects';
import { InsuredPersonList } from './InsuredPersonList';

interface CertificateDetailsCardProps {
  insuranceDetailInfo: InsuranceDetailInfo;
  /** Decides the order of names. */
  country?: string;
  /**
   * The card is memoised with a shallow comparison of its props, so a callback made anew by the
   * parent on each render makes the card render again as well.
   */
  onCopyPolicyId?: () => void;
  /** Gets the place of the document among the others. */
  onDownloadEPolicy?: (position: number) => void;
}

/** The policy itself: its number and documents, the plan, and whom or what it insures. */
export const CertificateDetailsCard = memo(function CertificateDetailsCard({
  insuranceDetailInfo: policy,
  country,
  onCopyPolicyId,
  onDownloadEPolicy,
}: CertificateDetailsCardProps) {
  // One handler serves all the documents, and each row passes its own address and position.
  // Positions count from 0, so the second document reports 1.
  const openDocument = useOpeningPress((url: string, position: number) => {
    linkingUtils.openWebsiteUrl(url);
    // Called right after the opening is requested, without waiting for its outcome.
    onDownloadEPolicy?.(position);
  });
  // Whether the list of persons is drawn depends on this function being found, not on what it
  // returns. A product with an entry whose part of the policy is missing therefore shows nothing
  // here instead of falling back to the list. The table stands further down the module, which
  // works because it is read only when the card renders.
  const drawInsured = insuredByProduct[policy.insuranceProductType ?? ''];
  return (
    <DetailsCard
      policyIdText={policy.insurancePolicyIdText}
      policyId={policy.insurancePolicyId}
      onCopyPolicyId={onCopyPolicyId}
      documents={policy.certificates?.map(({ label, certificateUrl = '' }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a document is its place, as its policy's number is.
        <View key={position} style={styles.document}>
          <ZNKText variant="ui-small" style={styles.label}>
            {label}
          </ZNKText>
          <ZNKTouchableWrapper
            accessibilityRole="link"
            accessibilityLabel={[getText('ins_download_certificate_btn'), label]
              .filter(Boolean)
              .join(', ')}
            onPress={() => openDocument(certificateUrl, position)}
          >
            <View style={styles.link}>
              <ZNKText style={styles.linkText}>{getText('ins_download_certificate_btn')}</ZNKText>
            </View>
          </ZNKTouchableWrapper>
        </View>
      ))}
      productName={policy.insuranceProductName}
      planName={policy.insurancePlanName}
      insurerLogo={policy.insuranceProvider?.insuranceProviderLogo}
      coverage={
        policy.insuranceProductType === PRODUCT_TYPE.CANCER_VN
          ? undefined
          : {
              details: policy.insuranceDetails,
              startDate: policy.insurancePolicyStartDate,
              endDate: policy.insurancePolicyEndDate,
            }
      }
    >
      {drawInsured ? (
        drawInsured(policy)
      ) : (
        <InsuredPersonList
          passengerList={policy.insuranceInsuredPassengerList}
          productType={policy.insuranceProductType}
          country={country}
        />
      )}
    </DetailsCard>
  );
});

/**
 * May return undefined, since an entry can end in a && on a part that the policy lacks. React
 * draws nothing for it.
 */
type DrawInsured = (policy: InsuranceDetailInfo) => ReactElement | null | undefined;

/** All other products list the insured persons. */
const insuredByProduct: Record<string, DrawInsured | undefined> = {
  // The car wins when a policy has both parts. The motorcycle is drawn only without a car, and
  // with neither of them nothing is.
  [PRODUCT_TYPE.AUTO]: ({ carInsuranceTripCardInfo: car, motorcycleInsuranceTripCardInfo }) =>
    car ? (
      <InsuredCarSection car={car} />
    ) : (
      motorcycleInsuranceTripCardInfo && (
        <InsuredVehicleSection
          title="ins_itinerary_certificate_motorcycle_insured"
          vehicle={motorcycleInsuranceTripCardInfo.motorcycleInfoSection}
        />
      )
    ),
  // Only the outer part is required. An empty one still draws the home section, as
  // InsuredHomeSection copes with a missing insuredPropertyInfo.
  [PRODUCT_TYPE.PROPERTY]: ({ propertyInsuranceSpecificInformation: home }) =>
    home && <InsuredHomeSection home={home.insuredPropertyInfo} />,
  // Differs from the HEALTH_CANCER entry below only in the part of the policy that it reads and in
  // the two titles, so a change to how the persons look belongs in HolderAndInsuredSection.
  [PRODUCT_TYPE.HEALTH_VENARO_TEKAL]: ({ healthVenaroTekalInsuranceTripCardInfo: persons }) =>
    persons && (
      <HolderAndInsuredSection
        holderTitle="ins_itinerary_certificate_health_venaro_tekal_policy_holder_title"
        insuredTitle="ins_itinerary_certificate_health_venaro_tekal_insured_person_title"
        persons={persons}
      />
    ),
  [PRODUCT_TYPE.HEALTH_CANCER]: ({ healthCancerInsuranceTripCardInfo: persons }) =>
    persons && (
      <HolderAndInsuredSection
        holderTitle="ins_itinerary_certificate_health_cancer_policy_holder_title"
        insuredTitle="ins_itinerary_certificate_health_cancer_insured_person_title"
        persons={persons}
      />
    ),
};

const { color, spacing, typography } = appResources;

/**
 * The link is at least 44 by 44 so that a short word still gives a large enough area to press. Its
 * text is aligned to the end, which keeps the words of all rows on the same edge.
 */
const styles = StyleSheet.create({
  document: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
  },
  label: { flex: 1, paddingVertical: spacing.xs },
  /** The word is as short as "ดู" in some languages. */
  link: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  linkText: { ...typography.uiSmall, ...typography.weightMedium, color: color.uiBluePrimary },
});
