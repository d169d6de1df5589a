import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LineSeparator, PRODUCT_ADD_ON_TYPE } from '@/booking-form/StandardizedBookingForm';
import { AddOnPage, type AddOnPageParams } from '@/insurance/add-ons/AddOnPage';
import { AddOnTracking } from '@/insurance/add-ons/AddOnTracking';
import { addOnScreen } from '@/insurance/add-ons/addOnScreen';
import { usePhotos } from '@/insurance/add-ons/photos/usePhotos';
import type { InsuranceBookingPageSpec } from '@/insurance/shared/insuranceSpecs';
import { paramsOf } from '@/insurance/shared/paramsOf';
import { ZNKRadioButtonGroup, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { PhotoUploadItem } from './PhotoUploadItem';
import { DATA_TYPE, listPhotoRows, type PhotosDisplay, type PhotosPayload } from './photoGroups';
import { useVehicleReport } from './useVehicleReport';

export interface AddPhotoParams extends AddOnPageParams<PhotosPayload> {
  insurancePhotosAddonDisplay?: PhotosDisplay;
  /** What was handed in before. */
  selectedPhotos?: PhotosPayload;
  insuranceBookingPageSpec?: InsuranceBookingPageSpec;
}

/** Asks for the photos of a vehicle and of the papers that come with it. */
function AddPhotoPage({ navigation }: NavigationProps) {
  const params = paramsOf<AddPhotoParams>(navigation);
  const { insurancePhotosAddonDisplay = {}, selectedPhotos, productType, productSubType } = params;
  const { groups = [], groupsTitle, defaultGroupKey } = insurancePhotosAddonDisplay;
  const [groupKey = '', setGroupKey] = useState(() => {
    const wanted = [selectedPhotos?.groupKey, defaultGroupKey];
    return wanted.find((key) => groups.some((group) => group.key === key)) ?? groups[0]?.key;
  });
  const [tracking] = useState(
    () => new AddOnTracking(PRODUCT_ADD_ON_TYPE.INSURANCE_PHOTOS, productType, productSubType),
  );
  const photos = usePhotos({ [selectedPhotos?.groupKey ?? '']: selectedPhotos?.photos });
  const report = useVehicleReport(params);

  const findGroup = (wanted?: string) => groups.find(({ key }) => key === wanted);
  const group = findGroup(groupKey);
  const held = photos.of(groupKey);
  const isComplete = listPhotoRows(group).every(({ photoType = '' }) => held[photoType]);

  return (
    <AddOnPage
      navigation={navigation}
      saveKey="ins_add_on_add_photos_continue_button"
      isSaveDisabled={!isComplete}
      readPayload={() =>
        isComplete
          ? { groupKey, photos: Object.values(held).filter((photo) => photo !== undefined) }
          : undefined
      }
      report={({ photos: documents }) => report({ documents })}
      onSaved={(handedIn) => tracking.trackPhotos({ ...findGroup(handedIn.groupKey) })}
    >
      {groups.length > 1 && (
        <View style={styles.groups}>
          <ZNKText variant="title-3">{groupsTitle}</ZNKText>
          <ZNKRadioButtonGroup
            options={groups.map(({ key, label }) => ({
              value: key,
              label,
              smartKey: { accessibilityLabel: 'ins_add_on_add_photos_document_type_list_item' },
            }))}
            value={groupKey}
            onChange={setGroupKey}
          />
        </View>
      )}
      <View style={styles.rows}>
        {group?.photoAddonDisplayDescriptions?.map((row, index) => {
          const { type, title, photoType = '' } = row;
          const key = `${groupKey} ${photoType || index}`;
          switch (type) {
            case DATA_TYPE.TITLE:
              return (
                <ZNKText key={key} variant="ui-baseline" style={styles.title}>
                  {title}
                </ZNKText>
              );
            case DATA_TYPE.SEPARATOR:
              return <LineSeparator key={key} lineColor={appResources.color.uiLightNeutral} />;
            case DATA_TYPE.PHOTO:
              return (
                <PhotoUploadItem
                  key={key}
                  row={row}
                  photo={held[photoType]}
                  upload={photos.uploadTo(groupKey, photoType)}
                  allowPickFromGallery={!photoType.startsWith('CAR')}
                />
              );
            default:
              return null;
          }
        })}
      </View>
    </AddOnPage>
  );
}

export const InsuranceAddPhotoAddOn = addOnScreen(
  AddPhotoPage,
  (navigation) => navigation.getParam<PhotosDisplay>('insurancePhotosAddonDisplay')?.title,
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  groups: { gap: spacing.xs },
  rows: { gap: spacing.m },
  title: { marginTop: spacing.m },
});
