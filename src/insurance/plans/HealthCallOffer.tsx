import type { PropsWithChildren } from 'react';
import {
  FC_MV_NEW_TELEMARKETING_PAGE,
  useIsSwitchedOn,
} from '@/insurance/shared/insuranceFeatureKeys';
import { CallOfferFrame } from '@/insurance/telemarketing/CallOfferFrame';
import { PAGE_IDENTIFIER } from '@/insurance/telemarketing/telemarketingPageConstants';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';

/** Offers a call to who looks at the plans for health. */
export const HealthCallOffer = (props: PropsWithChildren<NavigationProps>) => (
  <CallOfferFrame
    {...props}
    pageIdentifier={PAGE_IDENTIFIER.HEALTH_INSURANCE}
    isOffered={useIsSwitchedOn(FC_MV_NEW_TELEMARKETING_PAGE, 'show-page')}
  />
);
