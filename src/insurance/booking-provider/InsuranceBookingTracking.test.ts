/*
 * Checks what the two partners receive for a booked insurance, one table row per kind of product.
 * The helper book stores a product in a new tracking object, reports its booking and returns the
 * properties of the recorded events. The table test takes the first event as Segment's and the
 * second as Adjust's, and compares the fields they share. The last test covers products for which
 * fewer events or none go out. Ages and end dates depend on the fixed clock.
 */
import { host } from '@host/testing/host';
import { InsuranceBookingTracking } from './InsuranceBookingTracking';

// Months count from zero here, so today is 1 March 2027 at noon. Someone born on 2 March 1997 is
// still 29, while someone born on 1 March is already 30, as the life and health rows expect. The
// two functions left real let asynchronous work go on.
jest.useFakeTimers({ now: new Date(2027, 2, 1, 12), doNotFake: ['setTimeout', 'nextTick'] });

/**
 * Months count from one here, unlike in the Date above: day(2027, 5, 10) is expected as
 * 10-05-2027.
 */
const day = (year: number, month: number, date: number) => ({ year, month, day: date });

/**
 * The adults come as a string and the children as a number, yet 3 travelers are expected; joining
 * the two as text would give 21. From 10 to 17 May is a duration of 7.
 */
const trip = {
  departureDate: day(2027, 5, 10),
  returnDate: day(2027, 5, 17),
  numAdult: '2',
  numChildren: 1,
};
/**
 * A policy that starts on 1 March 2027 is expected to end on 29-02-2028, the day before the same
 * date in a leap year. The space in the model is kept in dm_sub_product but dropped from the
 * content id.
 */
const vehicle = {
  policyStartDate: day(2027, 3, 1),
  year: '2020',
  brand: 'Nuvo',
  model: 'X 1.5',
  plateRegion: 'B',
};
/**
 * The group ids reach Segment as the list [4, 6] and Adjust as the text '[4,6]'.
 */
const benefits = { additionalBenefits: [{ benefitGroupId: 4 }, { benefitGroupId: 6 }] };

/**
 * Takes just the page spec, because price and plan name are the same for every product here.
 */
async function book(spec: object) {
  const tracking = new InsuranceBookingTracking();
  tracking.setProductInformation({
    totalPrice: { amount: 50_000, currency: 'IDR' },
    insuranceBookingProductInformation: {
      planName: 'Full Cover',
      insuranceBookingPageSpec: spec,
    },
  });
  // Waiting for the sender matters: the events are read right after it.
  await tracking.trackSegmentAdjustCreateBooking('1180420351');
  // An event without properties becomes an empty object, so the positions in the list stay those
  // in which the events were recorded.
  return host.events.map((event) => ('properties' in event ? event.properties : {}));
}

// A row holds a name, the page spec, and then the fields expected by Segment and by Adjust. Fields
// not listed in a row aren't checked.
test.each([
  [
    'a trip abroad',
    {
      productType: 'FLIGHT',
      productSubType: 'FLIGHT_SINGLE_TRIP',
      insuranceSpecFlight: { ...trip, isInternational: true, destinationCountries: ['JP'] },
    },
    {
      event: 'insurance_booked',
      fb_departure_date: '10-05-2027',
      num_of_pax: 3,
      destination_country: ['JP'],
      fb_content_id: 'INS.QVN.single.worldwide.7.FullCover',
    },
    {
      dm_product_type: 'Flight-FullCover',
      dm_sub_product: 'single-worldwide',
      dm_destination_city: '["JP"]',
      dm_travel_start_date: '2027-05-10',
      dm_trip_duration: 7,
    },
  ],
  [
    'a flight that may be late',
    {
      productType: 'FLIGHT',
      productSubType: 'FLIGHT_DELAY',
      insurancePlanId: 12,
      insuranceSpecFlight: {
        originCountry: 'ID',
        destinationCountry: 'SG',
        awayFlight: [
          { departureDate: { ...day(2027, 5, 10), hour: 9, minute: 30 }, flightNo: 'QV-12-3' },
        ],
      },
    },
    {
      event: 'flight_delay_insurance_booked',
      flight_code: 'QV-12-3',
      insurance_id: 12,
      fb_content_id: 'INS.FDL.FullCover.ID.SG',
    },
    { dm_product_type: 'FlightDelay', dm_sub_product: 12, dm_pax: 'true-QV123' },
  ],
  [
    'a life',
    {
      productType: 'LIFE',
      insuranceSpecLife: {
        birthDate: day(1997, 3, 2),
        coverageSelected: { coverageDuration: 5 },
        maximumCoverage: 'M2',
      },
    },
    { event: 'life_insurance_booked', age: 29, fb_content_id: 'INS.LIF.29.5.M2' },
    { dm_trip_duration: 5, dm_pax: 'M2', dm_qty: 29 },
  ],
  [
    'a car without accessories',
    {
      ...benefits,
      productType: 'AUTO',
      productSubType: 'CAR',
      insuranceSpecAuto: { ...vehicle, accessories: [] },
    },
    {
      event: 'car_insurance_booked',
      car_brand: 'Nuvo',
      fb_policy_end_date: '29-02-2028',
      add_protection_car_accessories: false,
      additional_protection: [4, 6],
      fb_content_id: 'INS.CAR.FullCover.Nuvo.X1.5.2020',
    },
    {
      dm_sub_product: '2020-Nuvo-X 1.5-false',
      dm_destination_city: '[4,6]',
      dm_qty: '[]',
    },
  ],
  [
    'a motorcycle',
    { productType: 'AUTO', productSubType: 'MOTORCYCLE', insuranceSpecAuto: vehicle },
    { event: 'motor_insurance_booked', motor_model: 'X 1.5' },
    { dm_product_type: 'Motor-Zidov-FullCover', dm_sub_product: '2020-Nuvo-X 1.5' },
  ],
  [
    'days in hospital',
    {
      ...benefits,
      productType: 'HEALTH',
      insuranceSpecHealth: {
        dailyCashBenefit: { amount: '100000', currency: 'IDR' },
        dateOfBirth: day(1997, 3, 1),
      },
    },
    {
      event: 'health_insurance_booked',
      cash_benefit: 100_000,
      fb_coverage_end_date: '29-02-2028',
      fb_content_id: 'INS.HEA.30.100000.FullCover',
    },
    { dm_origin_city: '[4,6]', dm_pax: 100_000 },
  ],
  [
    'a home for two days',
    {
      productType: 'PROPERTY',
      insuranceSpecProperty: {
        propertyDailySpec: { startDate: day(2027, 5, 1), endDate: day(2027, 5, 3) },
      },
    },
    { event: 'home_insurance_booked', fb_content_id: 'INS.HOM.2.Single.FullCover' },
    { dm_product_type: 'Home-single-trip', dm_sub_product: 'single-FullCover' },
  ],
  [
    'a home for a year',
    {
      productType: 'PROPERTY',
      insuranceSpecProperty: {
        propertyProtectSpec: {
          startDate: day(2027, 3, 1),
          buildingUsage: 'House',
          buildingCoverage: 'Fire',
          province: { name: 'Bali' },
          city: { name: 'Ubud' },
        },
      },
    },
    {
      home_insurance_type: 'annual',
      fb_coverage_end_date: '01-03-2028',
      city: 'Ubud',
      fb_content_id: 'INS.HOM.365.House.Fire',
    },
    { dm_sub_product: 'House-Fire', dm_origin_city: 'Ubud', dm_trip_duration: 365 },
  ],
])('the partners are told of %s', async (_product, spec, segment, adjust) => {
  const [toSegment, toAdjust] = await book(spec);
  expect(toSegment).toMatchObject({ insurance_product_name: 'Full Cover', ...segment });
  // Adjust has to repeat the name, content id and price of the Segment event, with the price as
  // text.
  expect(toAdjust).toMatchObject({
    dm_event_name: toSegment.event,
    dm_content_id: toSegment.fb_content_id,
    dm_price: String(toSegment._valueToSum),
    ...adjust,
  });
  // The transaction id must not be the plain booking id. Number makes the same digits in a string
  // count as equal too.
  expect(Number(toAdjust.dm_transaction_id)).not.toBe(1180420351);
});

test('nobody learns of a product without its dates, nor of one that isn’t followed', async () => {
  // Keeps warnings out of the test output.
  jest.spyOn(console, 'warn').mockImplementation();
  const { returnDate, ...withoutReturn } = trip;
  const spec = { productType: 'FLIGHT', productSubType: 'FLIGHT_ANNUAL' };
  // An annual trip with flight details but no return date sends nothing at all.
  expect(await book({ ...spec, insuranceSpecFlight: withoutReturn })).toEqual([]);
  expect(await book({ productType: 'HOTEL' })).toEqual([]);
  // Without flight details there is still the Segment event, but none for Adjust. The list has one
  // entry because the two calls before it recorded nothing.
  expect(await book(spec)).toMatchObject([{ event: 'insurance_booked' }]);
});
