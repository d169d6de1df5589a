import { TrackerBase } from '@/platform/tracking/TrackerBase';
import { type ArticleEvent, ArticleTracker } from './ArticleTracker';

/** Reports what readers do where articles are found, within the visit that the article tracker knows. */
export class ExplorePageTracker extends TrackerBase {
  static track(event: ArticleEvent): void {
    ArticleTracker.track(event);
  }
}
