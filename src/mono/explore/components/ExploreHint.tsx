import type { ComponentProps } from 'react';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { ConnectedCoachmark } from '@/shared/coachmark/ConnectedCoachmark';
import { ExploreTutorText } from './ExploreTutorText';

type ExploreHintProps = Omit<ComponentProps<typeof ConnectedCoachmark>, 'renderContent'> & {
  messageKey: TextKey;
};

/** Explains the control that it holds, once and when `coachmarkRef` wants it. */
export function ExploreHint({ messageKey, ...coachmark }: ExploreHintProps) {
  const message = getText(messageKey);
  return (
    <ConnectedCoachmark
      {...coachmark}
      accessibilityLabel={message}
      renderContent={() => <ExploreTutorText message={message} />}
    />
  );
}
