import {
  BookingResponseSelector,
  PRODUCT_ADD_ON_TYPE,
} from '@/booking-form/StandardizedBookingForm';
import { AddOnEntryCard } from '@/insurance/add-ons/AddOnEntryCard';
import type { AddOnWidgetProps } from '@/insurance/add-ons/AddOnWidgetProps';
import type { AddOn, AddOnEntry } from '@/insurance/add-ons/addOnEntry';
import { CarIcon } from '@/insurance/auto/pictures/CarIcon';
import { MotorcycleIcon } from '@/insurance/auto/pictures/MotorcycleIcon';
import { ROUTE_INSURANCE_VEHICLE_DETAIL_FORM_ADD_ON } from '@/insurance/root/insuranceRouteNames';
import { PRODUCT_SUB_TYPE } from '@/insurance/shared/insuranceConstants';
import { LabelValueList } from '@/insurance/shared/LabelValueList';
import { getText } from '@/localisation/i18nFacade';
import type { VehicleDetailParams } from './InsuranceVehicleDetailFormAddOn';
import { BASTK_PHOTO_GROUP_TYPE, needsPhotos, readPhotos } from './photoGroups';
import type { VehicleDetails } from './vehicleDetails';

interface VehicleDisplay {
  plateRegion?: string;
}

const entry: AddOnEntry<VehicleDisplay, VehicleDetails, VehicleDetailParams> = {
  type: PRODUCT_ADD_ON_TYPE.INSURANCE_AUTO_VEHICLE_DETAILS,
  displayField: 'insuranceAutoVehicleDetailsAddonDisplay',
  payloadField: 'insuranceAutoVehicleDetailsAddon',
  route: ROUTE_INSURANCE_VEHICLE_DETAIL_FORM_ADD_ON,
  smartKey: 'ins_add_on_vehicle_detail_button',
  describeEmpty: ({ bookingPageSpec }) => ({
    title: getText('ins_add_on_vehicle_detail_title'),
    Icon:
      bookingPageSpec.productSubType === PRODUCT_SUB_TYPE.AUTO.MOTORCYCLE
        ? MotorcycleIcon
        : CarIcon,
  }),
  describeFilled: ({ payload }) => ({
    title: payload.plateNumber
      ? `${payload.plateRegion} ${payload.plateNumber}`
      : getText('ins_add_on_vehicle_detail_filled_title'),
    subtitle: getText('ins_add_on_vehicle_detail_filled_subtitle'),
    summary: (
      <LabelValueList
        rows={[
          {
            key: getText('ins_add_on_vehicle_detail_engine_number_label'),
            value: payload.engineNumber,
          },
          {
            key: getText('ins_add_on_vehicle_detail_vin_label'),
            value: payload.vehicleIdentificationNumber,
          },
        ]}
      />
    ),
  }),
  findObstacle: (addOn) =>
    asksForPhotos(addOn) && !readPhotos(addOn)
      ? 'ins_add_on_vehicle_detail_should_fill_photo_add_on_first_error_message'
      : undefined,
  findFault(addOn) {
    if (!addOn.payload) return 'ins_add_on_vehicle_detail_continue_error_message';
    const photos = asksForPhotos(addOn) && readPhotos(addOn);
    return photos && photos.groupKey !== BASTK_PHOTO_GROUP_TYPE && !addOn.payload.plateNumber
      ? 'ins_add_on_vehicle_detail_continue_error_empty_plate_number_message'
      : undefined;
  },
  getParams(addOn) {
    const { plateNumber, engineNumber, vehicleIdentificationNumber } = addOn.payload ?? {};
    return {
      plateRegion: addOn.display.plateRegion,
      plateNumber,
      engineNumber,
      vehicleIdentificationNumber,
      groupPhotoKey: asksForPhotos(addOn) ? readPhotos(addOn)?.groupKey : undefined,
      insuranceBookingPageSpec: addOn.bookingPageSpec,
    };
  },
};

const asksForPhotos = ({ bookingResponse }: Pick<AddOn<unknown, unknown>, 'bookingResponse'>) =>
  needsPhotos(BookingResponseSelector.getBookingProductAddOns(bookingResponse));

/** The plate of a vehicle, and the numbers by which it is known. */
export const InsuranceVehicleDetailsAddOnCard = (props: AddOnWidgetProps) => (
  <AddOnEntryCard {...props} entry={entry} />
);
