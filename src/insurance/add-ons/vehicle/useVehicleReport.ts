import { PRODUCT_SUB_TYPE, PRODUCT_TYPE } from '@/insurance/shared/insuranceConstants';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import type {
  InsuranceBookingPageSpec,
  InsuranceProductSpec,
} from '@/insurance/shared/insuranceSpecs';
import {
  type TelemarketingTrackingUpdate,
  telemarketingTrack,
} from '@/insurance/telemarketing/telemarketingActions';

interface BookedVehicle extends Pick<InsuranceProductSpec, 'productType' | 'productSubType'> {
  insuranceBookingPageSpec?: InsuranceBookingPageSpec;
}

type News = Pick<TelemarketingTrackingUpdate, 'documents' | 'vehicleDetail'>;

/** Tells the agents more of a car whose customer has asked for a call. Rejects when they can't be reached. */
export function useVehicleReport({
  productType,
  productSubType,
  insuranceBookingPageSpec,
}: BookedVehicle) {
  const report = useInsuranceRequest(telemarketingTrack);
  return async (news: News): Promise<void> => {
    const customer = insuranceBookingPageSpec?.insuranceSpecAuto?.customer;
    const isCar = productType === PRODUCT_TYPE.AUTO && productSubType === PRODUCT_SUB_TYPE.AUTO.CAR;
    if (!customer || !isCar) return;
    await report({
      insuranceProductSpec: insuranceBookingPageSpec,
      ...news,
      email: customer.email || null,
      phoneNumber: customer.phoneNumber || null,
    });
  };
}
