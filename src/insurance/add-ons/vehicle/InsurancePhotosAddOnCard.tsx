import { StyleSheet, View } from 'react-native';
import { PRODUCT_ADD_ON_TYPE } from '@/booking-form/StandardizedBookingForm';
import { AddOnEntryCard } from '@/insurance/add-ons/AddOnEntryCard';
import type { AddOnWidgetProps } from '@/insurance/add-ons/AddOnWidgetProps';
import type { AddOnEntry } from '@/insurance/add-ons/addOnEntry';
import { ROUTE_INSURANCE_ADD_PHOTO_ADD_ON } from '@/insurance/root/insuranceRouteNames';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { CdnImage } from '@/shared/images/CdnImage';
import { CameraIcon } from './CameraIcon';
import type { AddPhotoParams } from './InsuranceAddPhotoAddOn';
import { listPhotoRows, type PhotosDisplay, type PhotosPayload } from './photoGroups';

const entry: AddOnEntry<PhotosDisplay, PhotosPayload, AddPhotoParams> = {
  type: PRODUCT_ADD_ON_TYPE.INSURANCE_PHOTOS,
  displayField: 'insurancePhotosAddonDisplay',
  payloadField: 'insurancePhotosAddon',
  route: ROUTE_INSURANCE_ADD_PHOTO_ADD_ON,
  smartKey: 'ins_add_on_add_photos_button',
  describeEmpty: ({ display }) => ({ title: display.title, Icon: CameraIcon }),
  describeFilled: ({ display, payload }) => ({
    title: getText('ins_add_on_add_photos_filled_title'),
    subtitle: getText('ins_add_on_add_photos_filled_subtitle'),
    summary: <PhotoList display={display} payload={payload} />,
  }),
  findFault: ({ payload }) =>
    payload ? undefined : 'ins_add_on_add_photos_continue_error_message',
  getParams: ({ display, payload, bookingPageSpec }) => ({
    insurancePhotosAddonDisplay: display,
    selectedPhotos: payload,
    insuranceBookingPageSpec: bookingPageSpec,
  }),
};

/** The photos of a vehicle and of its documents. */
export const InsurancePhotosAddOnCard = (props: AddOnWidgetProps) => (
  <AddOnEntryCard {...props} entry={entry} />
);

interface PhotoListProps {
  display: PhotosDisplay;
  payload: PhotosPayload;
}

const PhotoList = ({ display, payload: { groupKey, photos = [] } }: PhotoListProps) =>
  listPhotoRows(display.groups?.find(({ key }) => key === groupKey)).map(({ photoType, title }) => (
    <View key={photoType} style={styles.row}>
      <ZNKText variant="ui-small" ink="secondary" style={styles.title}>
        {title}
      </ZNKText>
      <CdnImage
        source={{ uri: photos.find(({ type }) => type === photoType)?.url }}
        resizeMode="cover"
        style={styles.photo}
      />
    </View>
  ));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: appResources.spacing.s,
    paddingVertical: 6,
  },
  title: { flex: 1 },
  photo: { width: 48, height: 36, borderRadius: appResources.border.radius.default },
});
