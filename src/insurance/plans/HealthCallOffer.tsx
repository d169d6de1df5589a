import type { PropsWithChildren } from 'react';
import { FC_MV_NEW_TELEMARKETING_PAGE } from '@/insurance/shared/insuranceFeatureKeys';
import { CallOfferFrame } from '@/insurance/telemarketing/CallOfferFrame';
import { PAGE_IDENTIFIER } from '@/insurance/telemarketing/telemarketingPageConstants';
import { useFeatureFlag } from '@/shared/featureControl/useFeatureFlag';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';

/** Offers a call to who looks at the plans for health, also while the feature itself is switched off. */
export function HealthCallOffer(props: PropsWithChildren<NavigationProps>) {
  const feature = useFeatureFlag(FC_MV_NEW_TELEMARKETING_PAGE);
  return (
    <CallOfferFrame
      {...props}
      pageIdentifier={PAGE_IDENTIFIER.HEALTH_INSURANCE}
      isOffered={feature?.properties?.['show-page'] === 'true'}
    />
  );
}
