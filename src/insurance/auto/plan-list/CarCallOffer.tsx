/*
 * Decides whether a call is offered on the plan list and leaves the drawing to the shared
 * CallOfferFrame, which gets the children through the spread props.
 */
import type { PropsWithChildren } from 'react';
import {
  FC_MV_NEW_TELEMARKETING_PAGE,
  useIsSwitchedOn,
} from '@/insurance/shared/insuranceFeatureKeys';
import { CallOfferFrame } from '@/insurance/telemarketing/CallOfferFrame';
import { PAGE_IDENTIFIER } from '@/insurance/telemarketing/telemarketingPageConstants';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';

/** Offers a call to who looks at the plans for a car. */
export function CarCallOffer(props: PropsWithChildren<NavigationProps>) {
  // Hooks must run on each render, so the switch is read for motorcycles too.
  const isSwitched = useIsSwitchedOn(FC_MV_NEW_TELEMARKETING_PAGE, 'show-page');
  return (
    <CallOfferFrame
      {...props}
      pageIdentifier={PAGE_IDENTIFIER.CAR_INSURANCE}
      isOffered={isSwitched && props.navigation.getParam('productSubType') === 'CAR'}
    />
  );
}
