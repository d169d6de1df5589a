import { type ComponentProps, use } from 'react';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { ConnectedCoachmark } from '@/shared/coachmark/ConnectedCoachmark';
import { ExploreTutorText } from './ExploreTutorText';
import { FeedPauseContext } from './FeedPause';

type ExploreHintProps = Omit<ComponentProps<typeof ConnectedCoachmark>, 'renderContent'> & {
  messageKey: TextKey;
};

/** Explains the control that it holds, once and when `coachmarkRef` wants it. */
export function ExploreHint({ messageKey, ...coachmark }: ExploreHintProps) {
  const message = getText(messageKey);
  const isPaused = use(FeedPauseContext);
  return (
    <ConnectedCoachmark
      {...coachmark}
      isAnchorReady={!isPaused}
      accessibilityLabel={message}
      renderContent={() => <ExploreTutorText message={message} />}
    />
  );
}
