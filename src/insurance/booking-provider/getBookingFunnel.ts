/*
 * Turns the page spec of an insurance into the product name and fields that the partners get.
 * getBookingFunnel picks a branch by product type; flights and vehicles go to helpers that look at
 * the sub type as well. Fields come from the shared funnel functions, and chosen benefits are
 * added here for vehicles and health. Undefined tells the tracking class to send nothing.
 */
import type { FunnelFields } from '@/insurance/shared/funnel/funnelFields';
import { PRODUCT_CONTENT } from '@/insurance/shared/funnel/funnelFields';
import { getAutoFunnel } from '@/insurance/shared/funnel/getAutoFunnel';
import { getFlightDelayFunnel } from '@/insurance/shared/funnel/getFlightDelayFunnel';
import { getHealthFunnel } from '@/insurance/shared/funnel/getHealthFunnel';
import { getHomeFunnel } from '@/insurance/shared/funnel/getHomeFunnel';
import { getLifeFunnel } from '@/insurance/shared/funnel/getLifeFunnel';
import { getTravelFunnel } from '@/insurance/shared/funnel/getTravelFunnel';
import {
  FLIGHT_PRODUCT_SUB_TYPE,
  PRODUCT_SUB_TYPE,
  PRODUCT_TYPE,
} from '@/insurance/shared/insuranceConstants';
import type { InsuranceBookingPageSpec } from '@/insurance/shared/insuranceSpecs';

/** What the attribution partners call the products that they follow to the booking. */
type Product =
  `${'' | 'FLIGHT_DELAY_' | 'LIFE_' | 'CAR_' | 'MOTOR_' | 'HEALTH_' | 'HOME_'}INSURANCE`;

/**
 * The name becomes the first half of the step's name in trackProduct. The fields hold a segment
 * part and, unless flight details are missing, an adjust part.
 */
type BookingFunnel = [product: Product, fields: FunnelFields];

/** What the partners are told of an insurance that is being booked; nothing of a product that they don't follow. */
export function getBookingFunnel(
  spec: InsuranceBookingPageSpec,
  planName?: string,
): BookingFunnel | null | undefined {
  const { insuranceSpecLife, insuranceSpecHealth, insuranceSpecProperty } = spec;
  switch (spec.productType) {
    case PRODUCT_TYPE.FLIGHT:
      return getFlightFunnel(spec, planName);
    case PRODUCT_TYPE.AUTO:
      return getVehicleFunnel(spec, planName);
    case PRODUCT_TYPE.LIFE:
      // Without life details the && yields undefined, so nothing is reported.
      return insuranceSpecLife && ['LIFE_INSURANCE', getLifeFunnel(insuranceSpecLife, planName)];
    case PRODUCT_TYPE.HEALTH: {
      if (!insuranceSpecHealth) return undefined;
      // Segment gets the ids as a list and Adjust gets them as JSON text, for example [4, 6] and
      // '[4,6]'.
      const benefits = getBenefits(spec);
      const fields = getHealthFunnel(insuranceSpecHealth, planName);
      return [
        'HEALTH_INSURANCE',
        {
          segment: { ...fields.segment, additional_item: benefits },
          adjust: { ...fields.adjust, dm_origin_city: JSON.stringify(benefits) },
        },
      ];
    }
    case PRODUCT_TYPE.PROPERTY: {
      const fields = insuranceSpecProperty && getHomeFunnel(insuranceSpecProperty, planName);
      return fields && ['HOME_INSURANCE', fields];
    }
    default:
      return undefined;
  }
}

function getFlightFunnel(
  { productSubType, insuranceSpecFlight, insurancePlanId }: InsuranceBookingPageSpec,
  planName?: string,
): BookingFunnel | undefined {
  const isDelay = productSubType === FLIGHT_PRODUCT_SUB_TYPE.FLIGHT_DELAY;
  const product = isDelay ? 'FLIGHT_DELAY_INSURANCE' : 'INSURANCE';
  // Comes before the check of the sub type, so a flight product without details is reported
  // whatever its sub type, with its name and the general content but nothing for Adjust.
  if (!insuranceSpecFlight) {
    return [product, { segment: { insurance_product_name: planName, ...PRODUCT_CONTENT } }];
  }
  if (isDelay) {
    // Just the first outbound flight is reported; with an empty or absent list there is nothing to
    // tell.
    const [flight] = insuranceSpecFlight.awayFlight ?? [];
    if (!flight) return undefined;
    const { departureDate, flightNo } = flight;
    // The departure and number of that flight are lifted to the top level, next to the fields of
    // the spec such as the countries.
    const insured = { ...insuranceSpecFlight, departure: departureDate, flightNo };
    return [product, getFlightDelayFunnel(insured, insurancePlanId, planName)];
  }
  const isTravel =
    productSubType === FLIGHT_PRODUCT_SUB_TYPE.FLIGHT_SINGLE_TRIP ||
    productSubType === FLIGHT_PRODUCT_SUB_TYPE.FLIGHT_ANNUAL;
  // Other sub types of flight insurance aren't followed once they carry details.
  if (!isTravel) return undefined;
  return [product, getTravelFunnel(insuranceSpecFlight, productSubType, planName)];
}

function getVehicleFunnel(
  spec: InsuranceBookingPageSpec,
  planName?: string,
): BookingFunnel | undefined {
  const { productSubType, insuranceSpecAuto } = spec;
  const { CAR, MOTORCYCLE } = PRODUCT_SUB_TYPE.AUTO;
  // Beyond this point the sub type is either CAR or MOTORCYCLE, which is why a plain either-or is
  // enough for the name below.
  if (!insuranceSpecAuto || (productSubType !== CAR && productSubType !== MOTORCYCLE)) {
    return undefined;
  }
  const benefits = getBenefits(spec);
  const fields = getAutoFunnel(insuranceSpecAuto, productSubType, planName);
  // Benefits are written after the spread, so they win over a field of the same name from
  // getAutoFunnel.
  return [
    productSubType === CAR ? 'CAR_INSURANCE' : 'MOTOR_INSURANCE',
    {
      segment: { ...fields.segment, additional_protection: benefits },
      adjust: { ...fields.adjust, dm_destination_city: JSON.stringify(benefits) },
    },
  ];
}

/**
 * Without additional benefits this is undefined, and JSON.stringify then gives undefined too, not
 * a text. An empty list gives '[]'.
 */
const getBenefits = ({ additionalBenefits }: InsuranceBookingPageSpec) =>
  additionalBenefits?.map(({ benefitGroupId }) => benefitGroupId);
