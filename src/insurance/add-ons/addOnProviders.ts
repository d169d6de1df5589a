import { InsuranceFullAddressAddOnCard } from './address/InsuranceFullAddressAddOnCard';
import { InsuranceAdditionalDataAddOnCard } from './answers/InsuranceAdditionalDataAddOnCard';
import { InsuranceHealthQuestionnaireAddOnCard } from './answers/InsuranceHealthQuestionnaireAddOnCard';
import { InsuranceAddOnWidget } from './consent/InsuranceAddOnWidget';
import { InsuranceHealthUserAuthAddOnWidget } from './consent/InsuranceHealthUserAuthAddOnWidget';
import { createAddOnProvider } from './createAddOnProvider';
import { InsuranceInsuredPersonAddOnCard } from './InsuranceInsuredPersonAddOnCard';
import { InsuranceHealthBeneficiaryPersonAddOnCard } from './people/beneficiaries/InsuranceHealthBeneficiaryPersonAddOnCard';
import { InsuranceHealthInsuredPersonAddOnCard } from './people/InsuranceHealthInsuredPersonAddOnCard';
import { InsuranceHealthPolicyHolderAddOnCard } from './people/InsuranceHealthPolicyHolderAddOnCard';
import { InsurancePhotosAddOnCard } from './vehicle/InsurancePhotosAddOnCard';
import { InsuranceVehicleDetailsAddOnCard } from './vehicle/InsuranceVehicleDetailsAddOnCard';

/** What the booking form draws for each add-on of an insurance. */
export const addOnProviders = {
  INSURANCE: createAddOnProvider(() => InsuranceAddOnWidget),
  INSURANCE_AUTO_VEHICLE_DETAILS: createAddOnProvider(() => InsuranceVehicleDetailsAddOnCard),
  INSURANCE_PHOTOS: createAddOnProvider(() => InsurancePhotosAddOnCard),
  INSURANCE_FULL_ADDRESS: createAddOnProvider(() => InsuranceFullAddressAddOnCard),
  INSURANCE_INSURED_PERSON: createAddOnProvider(() => InsuranceInsuredPersonAddOnCard),
  INSURANCE_HEALTH_POLICY_HOLDER: createAddOnProvider(() => InsuranceHealthPolicyHolderAddOnCard),
  INSURANCE_HEALTH_INSURED_PERSON: createAddOnProvider(() => InsuranceHealthInsuredPersonAddOnCard),
  INSURANCE_HEALTH_QUESTIONNAIRE: createAddOnProvider(() => InsuranceHealthQuestionnaireAddOnCard),
  INSURANCE_HEALTH_BENEFICIARY_PERSON: createAddOnProvider(
    () => InsuranceHealthBeneficiaryPersonAddOnCard,
  ),
  INSURANCE_ADDITIONAL_DATA: createAddOnProvider(() => InsuranceAdditionalDataAddOnCard),
  INSURANCE_HEALTH_USER_AUTH: createAddOnProvider(() => InsuranceHealthUserAuthAddOnWidget),
};
