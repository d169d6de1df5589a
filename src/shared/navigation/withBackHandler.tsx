import { type ComponentType, useCallback } from 'react';
import { IsInFrontContext, useHardwareBack } from '@/platform/useHardwareBack';
import { isRootInFront, navigationService } from './navigationService';

/**
 * Answers the phone's back button for a root when none of its screens does: goes back one screen, or lets
 * the host close its view on the first.
 */
export function withBackHandler<Props extends { rootTag: number }>(
  Component: ComponentType<Props>,
): ComponentType<Props> {
  return function BackHandled(props: Props) {
    const { rootTag } = props;
    const isInFront = useCallback(() => isRootInFront(rootTag), [rootTag]);
    return (
      <IsInFrontContext value={isInFront}>
        {/* Stands before the root's screens, so it listens before them and is asked after them. */}
        <LastAnswer />
        <Component {...props} />
      </IsInFrontContext>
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
