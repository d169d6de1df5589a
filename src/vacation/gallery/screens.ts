import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';
import { ROUTE_VACATION_DESTINATION_IMAGE_GALLERY_PAGE } from '@/vacation/root/vacationRouteNames';

export const galleryScreens: ScreenMap = {
  [ROUTE_VACATION_DESTINATION_IMAGE_GALLERY_PAGE]: LaterPage,
};
