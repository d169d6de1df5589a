import { featureControlService } from '@/shared/featureControl/featureControlService';
import { useFeatureFlag } from '@/shared/featureControl/useFeatureFlag';

/* The remote features by which insurance changes without a new release. */

/** Whether a search form asks for a call: "show-form". */
export const FC_MV_CONSENT_FORM = 'mv-insurance-consent-form';
/** Whether calls are asked for on a page of their own: "show-page". */
export const FC_MV_NEW_TELEMARKETING_PAGE = 'mv-insurance-new-telemarketing-page';
/** Whether the search for travel insurance asks for a call: "show-page". */
export const FC_TRAVEL_INSURANCE_TELEMARKETING_PAGE = 'travel-insurance-telemarketing-page';
/** Hides a certificate's claims by being there at all. */
export const FC_HIDE_CERTIFICATE_CLAIM_LIST = 'hide-certificate-claim-list';

type Switch = 'show-form' | 'show-page';

/** Any value but "true" is off. Whether the feature itself is enabled doesn't matter here. */
export async function isSwitchedOn(feature: string, property: Switch): Promise<boolean> {
  const record = await featureControlService.getFeature(feature);
  return record?.properties?.[property] === 'true';
}

/** The same for a component, which is drawn again when it is known. */
export const useIsSwitchedOn = (feature: string, property: Switch): boolean =>
  useFeatureFlag(feature)?.properties?.[property] === 'true';
