import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { ROUTE_PREVIEW_VD_PAGE } from '@/user/explore/root/userRouteNames';
import { PreviewVDPageScreen } from './PreviewVDPageScreen';

export const previewScreens: ScreenMap = {
  [ROUTE_PREVIEW_VD_PAGE]: deferScreen(() => PreviewVDPageScreen),
};
