/*
 * Puts the plan list inside the back confirmation of telemarketing and, for a car with the page
 * switched on, adds a button and a success tray for the call. The search from the navigation
 * parameters goes to both the confirmation and the button.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import {
  FC_MV_NEW_TELEMARKETING_PAGE,
  isSwitchedOn,
} from '@/insurance/shared/insuranceFeatureKeys';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import { TelemarketingBackConfirmation } from '@/insurance/telemarketing/TelemarketingBackConfirmation';
import { TelemarketingEntryButton } from '@/insurance/telemarketing/TelemarketingEntryButton';
import { TelemarketingSuccessTray } from '@/insurance/telemarketing/TelemarketingSuccessTray';
import { PAGE_IDENTIFIER } from '@/insurance/telemarketing/telemarketingPageConstants';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';

/** Offers a call to who looks at the plans for a car. */
export function CallOfferFrame({ navigation, children }: PropsWithChildren<NavigationProps>) {
  const [isSwitched, setIsSwitched] = useState(false);
  useEffect(() => {
    // Read once per mount. A failed read is swallowed and leaves the switch at false, so the list
    // shows without the offer.
    isSwitchedOn(FC_MV_NEW_TELEMARKETING_PAGE, 'show-page').then(setIsSwitched, () => {});
  }, []);
  const isOffered = isSwitched && navigation.getParam('productSubType') === 'CAR';
  const spec = navigation.getParam<InsuranceProductSpec | undefined>('insuranceProductSpec');
  // The children keep their place in the tree whether or not the call is offered, so a late switch
  // does not remount the list.
  return (
    <TelemarketingBackConfirmation
      pageIdentifier={PAGE_IDENTIFIER.CAR_INSURANCE}
      overrideBackButton={isOffered}
      navigation={navigation}
      insuranceProductSpec={spec}
    >
      {children}
      {isOffered && (
        <>
          <TelemarketingEntryButton insuranceProductSpec={spec} />
          <TelemarketingSuccessTray />
        </>
      )}
    </TelemarketingBackConfirmation>
  );
}
