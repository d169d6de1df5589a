import { useEffect, useEffectEvent } from 'react';
import { addOnScreen } from '@/insurance/add-ons/addOnScreen';
import { PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import { paramsOf } from '@/insurance/shared/paramsOf';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { CancerCareInsuredForm } from './cancer-care/CancerCareInsuredForm';
import { HealthInsuredPersonForm } from './HealthInsuredPersonForm';
import type { HealthContactParams } from './healthContact';

/** Asks for a person whom a health or life insurance is about. */
function HealthContactPage({ navigation }: NavigationProps) {
  const { productType, tracking } = paramsOf<HealthContactParams>(navigation);
  const trackOpening = useEffectEvent(() => tracking?.trackLoadSuccess(navigation));
  useEffect(() => void trackOpening(), []);
  const PersonForm =
    productType === PRODUCT_TYPE.CANCER_VN ? CancerCareInsuredForm : HealthInsuredPersonForm;
  return <PersonForm navigation={navigation} />;
}

export const InsuranceHealthContactAddOn = addOnScreen(HealthContactPage, (navigation) =>
  navigation.getParam<string>('pageTitle'),
);
