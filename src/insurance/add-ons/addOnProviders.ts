import { InsuranceFullAddressAddOnCard } from './address/InsuranceFullAddressAddOnCard';
import { createAddOnProvider } from './createAddOnProvider';
import { InsuranceInsuredPersonAddOnCard } from './InsuranceInsuredPersonAddOnCard';
import { InsurancePhotosAddOnCard } from './vehicle/InsurancePhotosAddOnCard';
import { InsuranceVehicleDetailsAddOnCard } from './vehicle/InsuranceVehicleDetailsAddOnCard';

/** What the booking form draws for each add-on of an insurance. */
export const addOnProviders = {
  INSURANCE_AUTO_VEHICLE_DETAILS: createAddOnProvider(() => InsuranceVehicleDetailsAddOnCard),
  INSURANCE_PHOTOS: createAddOnProvider(() => InsurancePhotosAddOnCard),
  INSURANCE_FULL_ADDRESS: createAddOnProvider(() => InsuranceFullAddressAddOnCard),
  INSURANCE_INSURED_PERSON: createAddOnProvider(() => InsuranceInsuredPersonAddOnCard),
};
