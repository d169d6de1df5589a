import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { ROUTE_VACATION_DESTINATION_IMAGE_GALLERY_PAGE } from '@/vacation/root/vacationRouteNames';
import { DestinationImageGalleryPage } from './DestinationImageGalleryPage';

export const galleryScreens: ScreenMap = {
  [ROUTE_VACATION_DESTINATION_IMAGE_GALLERY_PAGE]: deferScreen(() => DestinationImageGalleryPage),
};
