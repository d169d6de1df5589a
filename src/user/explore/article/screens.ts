import { deferScreen } from '@/roots/deferScreen';
import type { ScreenMap } from '@/shared/navigation/types';
import { ROUTE_ARTICLE_DETAIL } from '@/user/explore/root/userRouteNames';
import { ArticleDetailPage } from './ArticleDetailPage';

export const articleScreens: ScreenMap = {
  [ROUTE_ARTICLE_DETAIL]: deferScreen(() => ArticleDetailPage),
};
