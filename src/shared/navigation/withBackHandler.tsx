import type { ComponentType } from 'react';
import { OpenRoot } from '@/platform/OpenRoot';
import { useHardwareBack } from '@/platform/useHardwareBack';
import { navigationService } from './navigationService';

/**
 * Answers the phone's back button for a root when none of its screens does: goes back one screen, or lets
 * the host close its view on the first.
 */
export function withBackHandler<Props extends { rootTag: number }>(
  Component: ComponentType<Props>,
): ComponentType<Props> {
  return function BackHandled(props: Props) {
    return (
      <OpenRoot rootTag={props.rootTag}>
        {/* Stands before the root's screens, so it listens before them and is asked after them. */}
        <LastAnswer />
        <Component {...props} />
      </OpenRoot>
    );
  };
}

function LastAnswer() {
  useHardwareBack(() => {
    navigationService.pop();
    return true;
  });
  return null;
}
