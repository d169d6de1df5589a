import { useEffect, useState } from 'react';
import type { AutoSubType } from '@/insurance/shared/insuranceConstants';
import {
  FC_MV_CONSENT_FORM,
  FC_MV_NEW_TELEMARKETING_PAGE,
  isSwitchedOn,
} from '@/insurance/shared/insuranceFeatureKeys';

/** Whether who searches for a car can ask for a call in the form itself. */
export function useIsConsentOffered(productSubType: AutoSubType): boolean {
  const [isOffered, setIsOffered] = useState(false);
  useEffect(() => {
    readSettings().then(setIsOffered, () => {});
  }, []);
  return isOffered && productSubType === 'CAR';
}

const readSettings = async () =>
  (await isSwitchedOn(FC_MV_CONSENT_FORM, 'show-form')) &&
  !(await isSwitchedOn(FC_MV_NEW_TELEMARKETING_PAGE, 'show-page'));
