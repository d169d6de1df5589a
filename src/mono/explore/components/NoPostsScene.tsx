import { getText } from '@/localisation/i18nFacade';
import { CollapsingSceneView } from './CollapsingSceneView';
import { ExploreEmptyState } from './ExploreEmptyState';
import { HashtagErrorView } from './HashtagErrorView';

/** Stands in place of a scene's list that is empty, or that has failed and can be retried. */
export const NoPostsScene = ({ onRetry }: { onRetry?: () => void }) => (
  <CollapsingSceneView>
    {onRetry ? (
      <HashtagErrorView onPress={onRetry} />
    ) : (
      <ExploreEmptyState
        title={getText('hashtag_landing_page_no_post_title')}
        subtitle={getText('hashtag_landing_page_no_post_subtitle')}
      />
    )}
  </CollapsingSceneView>
);
