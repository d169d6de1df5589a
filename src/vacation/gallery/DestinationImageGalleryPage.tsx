import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { returnOnce } from '@/platform/taps/returnOnce';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import type { ServiceError } from '@/shared/services/ServiceError';
import { headerNullNavigationOptions } from '@/vacation/header/vacationHeaders';
import { VacationQueryPage } from '@/vacation/shared/VacationQueryPage';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import {
  NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_GEO_LOCATION_ID,
  NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_HIDE_CTA,
  NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_IMAGE_URL,
  NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_SOURCE,
  NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_TITLE,
} from '@/vacation/shared/vacationConstants';
import {
  TRIGGER_GALLERY_PAGE,
  vacationEventClickFindHotels,
  vacationEventClickImageGallery,
  vacationEventViewImageGallery,
} from '@/vacation/shared/vacationTrackingEvents';
import { fetchAllImages, type ImageGalleryResponse } from './fetchAllImages';
import { ImageGalleryHeader } from './ImageGalleryHeader';
import { ImageGalleryViewer } from './ImageGalleryViewer';

const { trackEvent } = VacationTrackingHandler;

/** What travellers photographed in a place, one photo at a time. */
function Gallery({ navigation }: NavigationProps) {
  const getParam = (name: string) => navigation.getParam<string | undefined>(name);
  const geoId = getParam(NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_GEO_LOCATION_ID);
  const geoName = getParam(NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_TITLE);
  const firstImageUrl = getParam(NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_IMAGE_URL);
  const query = useQuery<ImageGalleryResponse, ServiceError>({
    queryKey: ['vacation/gallery', geoId],
    queryFn: () => fetchAllImages(geoId),
    gcTime: 0,
  });
  return (
    <View style={styles.page}>
      <ImageGalleryHeader geoName={geoName} onClose={() => returnOnce(navigation.goBack)} />
      <VacationQueryPage query={query}>
        {({ images = [], hotelDeeplink, countryName, geoType }) => {
          const place = {
            geoId,
            geoName,
            geoType,
            geoCountry: countryName,
            pageName: TRIGGER_GALLERY_PAGE,
            domain: getParam(NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_SOURCE),
          };
          const describe = (index: number) => ({
            ...place,
            index: index + 1,
            sections: JSON.stringify([{ content: [{ link: images[index].imageUrl }] }]),
          });
          if (images.length === 0) return null;
          return (
            <ImageGalleryViewer
              images={images}
              initialIndex={Math.max(
                0,
                images.findIndex(({ imageUrl }) => imageUrl && imageUrl === firstImageUrl),
              )}
              geoName={geoName}
              ctaDeeplink={hotelDeeplink}
              hideCta={navigation.getParam(NAVIGATION_PARAM_VACATION_IMAGE_GALLERY_HIDE_CTA, false)}
              onViewImage={(index) => trackEvent(vacationEventViewImageGallery(describe(index)))}
              onImageListClicked={(index) =>
                trackEvent(vacationEventClickImageGallery(describe(index)))
              }
              onCtaPressed={(deeplink) =>
                trackEvent(vacationEventClickFindHotels({ ...place, deeplink }))
              }
            />
          );
        }}
      </VacationQueryPage>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingBottom: ZNKUtil.isIphoneX() ? 32 : 8,
    backgroundColor: appResources.color.uiDarkPrimary,
  },
});

Gallery.navigationOptions = headerNullNavigationOptions;

export const DestinationImageGalleryPage = wrapScreen(Gallery);
