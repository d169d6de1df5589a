/*
 * Lists what the insurance of a vehicle asks for: photos, the region of the plate and, for a
 * motorcycle, an address. The rows of photos form two groups, one for each kind of papers. The
 * customer decides which groups are offered, the product subtype whether an address is needed.
 */
import type { ProductAddOnsDisplay } from '@/booking-form/bookingRecords';
import type { PhotoGroup, PhotoRow, PhotosDisplay } from '@/insurance/add-ons/vehicle/photoGroups';
import type { InsuranceBookingPageSpec } from '@/insurance/shared/insuranceSpecs';
import { addressAddOn, title } from './placeAddOns';

const heading = (text: string): PhotoRow => ({ type: 'TITLE', title: text });
const separator: PhotoRow = { type: 'SEPARATOR' };
/**
 * Without a picture the && leaves the address undefined; the template alone would name a file
 * undefined.svg.
 */
const photo = (photoType: string, text: string, picture?: string): PhotoRow => ({
  type: 'PHOTO',
  photoType,
  title: text,
  placeholderImageUrl: picture && `/host/pictures/vehicle-photos/${picture}.svg`,
});

const carSides = [
  heading('Your vehicle'),
  photo('CAR_FRONT', 'Front, with the number plate', 'front'),
  photo('CAR_BACK', 'Back', 'back'),
];

const used: PhotoGroup = {
  key: 'USED',
  label: 'Used vehicle (STNK)',
  photoAddonDisplayDescriptions: [
    ...carSides,
    separator,
    heading('Your documents'),
    photo('STNK', 'Registration (STNK)'),
  ],
};

/**
 * The sides of the car are not asked for here, so the handover document is the only photo.
 */
const fresh: PhotoGroup = {
  key: 'NEW',
  label: 'New vehicle (BASTK)',
  photoAddonDisplayDescriptions: [photo('BASTK', 'Handover document (BASTK)')],
};

/**
 * For a motorcycle an address too, of which its plate tells province and city. Who buys a new car has one kind of papers
 * only.
 */
export function vehicleAddOns(
  { productSubType, insuranceSpecAuto }: InsuranceBookingPageSpec,
  customer: string,
): ProductAddOnsDisplay {
  // The default has to be the key of a group that is offered. USED is not offered to new-car, so
  // nothing is chosen for that customer.
  const insurancePhotosAddonDisplay: PhotosDisplay = {
    title: 'Add vehicle photos',
    groupsTitle: 'Which papers do you have?',
    groups: customer === 'new-car' ? [fresh] : [used, fresh],
    defaultGroupKey: customer === 'new-car' ? undefined : 'USED',
  };
  // The region falls back to B only when it is null or undefined. Any subtype other than
  // MOTORCYCLE spreads an empty list and so adds nothing; a motorcycle gets an address with
  // province and city locked.
  return {
    mandatoryProductAddOnInformation: [
      title('Your vehicle'),
      { type: 'INSURANCE_PHOTOS', insurancePhotosAddonDisplay },
      {
        type: 'INSURANCE_AUTO_VEHICLE_DETAILS',
        insuranceAutoVehicleDetailsAddonDisplay: {
          plateRegion: String(insuranceSpecAuto?.plateRegion ?? 'B'),
        },
      },
      ...(productSubType === 'MOTORCYCLE'
        ? [title('Your address'), addressAddOn('DKI Jakarta', 'Jakarta Selatan')]
        : []),
    ],
  };
}
