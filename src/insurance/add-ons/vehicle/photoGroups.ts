import type { ProductAddOnsDisplay } from '@/booking-form/bookingRecords';
import { BookingDataSelector, PRODUCT_ADD_ON_TYPE } from '@/booking-form/StandardizedBookingForm';
import type { AddOn } from '@/insurance/add-ons/addOnEntry';
import type { UploadedPhoto } from '@/insurance/shared/photos/photoUpload';

/** The kinds of rows of a group. */
export const DATA_TYPE = { TITLE: 'TITLE', PHOTO: 'PHOTO', SEPARATOR: 'SEPARATOR' } as const;

/** The group for a vehicle that is new: it has no number plate yet. */
export const BASTK_PHOTO_GROUP_TYPE = 'NEW';

export interface PhotoRow {
  type?: keyof typeof DATA_TYPE | (string & {});
  title?: string;
  /** Of a photo: what it has to show. */
  photoType?: string;
  placeholderImageUrl?: string;
}

/** The photos that one kind of document needs. */
export interface PhotoGroup {
  key: string;
  label?: string;
  photoAddonDisplayDescriptions?: PhotoRow[];
}

export interface PhotosDisplay {
  title?: string;
  groupsTitle?: string;
  groups?: PhotoGroup[];
  defaultGroupKey?: string;
}

export interface PhotosPayload {
  groupKey?: string;
  photos?: UploadedPhoto[];
}

export const listPhotoRows = (group?: PhotoGroup) =>
  (group?.photoAddonDisplayDescriptions ?? []).filter(({ type }) => type === DATA_TYPE.PHOTO);

/** Whether a booking also asks for photos. */
export const needsPhotos = (addOns: ProductAddOnsDisplay = {}): boolean =>
  Object.values(addOns)
    .flat()
    .some((item) => item?.type === PRODUCT_ADD_ON_TYPE.INSURANCE_PHOTOS);

/** The photos that the customer has handed in. */
export const readPhotos = ({
  bookingData,
}: Pick<AddOn<unknown, unknown>, 'bookingData'>): PhotosPayload | undefined =>
  BookingDataSelector.getBookingProductSpecificAddOns(bookingData)[
    PRODUCT_ADD_ON_TYPE.INSURANCE_PHOTOS
  ]?.insurancePhotosAddon as PhotosPayload | undefined;
