import type { ScreenMap } from '@/shared/navigation/types';
import { LaterPage } from '@/shared/screens/LaterPage';
import { ROUTE_PREVIEW_VD_PAGE } from '@/user/explore/root/userRouteNames';

export const previewScreens: ScreenMap = {
  [ROUTE_PREVIEW_VD_PAGE]: LaterPage,
};
