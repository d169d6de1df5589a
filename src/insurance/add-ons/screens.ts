import {
  ROUTE_INSURANCE_ADD_PHOTO_ADD_ON,
  ROUTE_INSURANCE_ADDITIONAL_BENEFIT,
  ROUTE_INSURANCE_ADDITONAL_DATA_ADD_ON,
  ROUTE_INSURANCE_BENEFICIARY_ADD_ON,
  ROUTE_INSURANCE_FULL_ADDRESS,
  ROUTE_INSURANCE_HEALTH_CONTACT_ADD_ON,
  ROUTE_INSURANCE_HEALTH_QUESTIONNAIRE_ADD_ON,
  ROUTE_INSURANCE_VEHICLE_DETAIL_FORM_ADD_ON,
} from '@/insurance/root/insuranceRouteNames';
import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { InsuranceFullAddress } from './address/InsuranceFullAddress';
import { InsuranceAdditionalDataAddon } from './answers/InsuranceAdditionalDataAddon';
import { InsuranceHealthQuestionnaireAddOn } from './answers/InsuranceHealthQuestionnaireAddOn';
import { InsuranceAdditionalBenefit } from './benefits/InsuranceAdditionalBenefit';
import { InsuranceBookingBeneficiaryAddOn } from './people/beneficiaries/InsuranceBookingBeneficiaryAddOn';
import { InsuranceHealthContactAddOn } from './people/InsuranceHealthContactAddOn';
import { InsuranceAddPhotoAddOn } from './vehicle/InsuranceAddPhotoAddOn';
import { InsuranceVehicleDetailFormAddOn } from './vehicle/InsuranceVehicleDetailFormAddOn';

export const addOnsScreens: ScreenMap = {
  [ROUTE_INSURANCE_ADDITIONAL_BENEFIT]: deferScreen(() => InsuranceAdditionalBenefit),
  [ROUTE_INSURANCE_ADD_PHOTO_ADD_ON]: deferScreen(() => InsuranceAddPhotoAddOn),
  [ROUTE_INSURANCE_VEHICLE_DETAIL_FORM_ADD_ON]: deferScreen(() => InsuranceVehicleDetailFormAddOn),
  [ROUTE_INSURANCE_FULL_ADDRESS]: deferScreen(() => InsuranceFullAddress),
  [ROUTE_INSURANCE_HEALTH_CONTACT_ADD_ON]: deferScreen(() => InsuranceHealthContactAddOn),
  [ROUTE_INSURANCE_HEALTH_QUESTIONNAIRE_ADD_ON]: deferScreen(
    () => InsuranceHealthQuestionnaireAddOn,
  ),
  [ROUTE_INSURANCE_BENEFICIARY_ADD_ON]: deferScreen(() => InsuranceBookingBeneficiaryAddOn),
  [ROUTE_INSURANCE_ADDITONAL_DATA_ADD_ON]: deferScreen(() => InsuranceAdditionalDataAddon),
};
