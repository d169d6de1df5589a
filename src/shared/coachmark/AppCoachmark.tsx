import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { withSmartKey } from '@/kits/znk';
import { isWeb } from '@/platform/operatingSystem';
import { Coachmark, type CoachmarkHandle, type CoachmarkProps } from './Coachmark';
import { CoachmarkBeaconArrow } from './CoachmarkBeaconArrow';
import type { RenderCoachmarkArrow } from './CoachmarkPosition';

/** What the holder of a `coachmarkRef` starts the coachmark with. */
export interface AppCoachmarkHandle {
  /** Settles when the coachmark has been dismissed, or at once when there is nothing to show. */
  show(): Promise<void>;
}

interface AppCoachmarkProps extends Omit<CoachmarkProps, 'ref'> {
  children: ReactElement;
  coachmarkRef?: Ref<AppCoachmarkHandle>;
  coachmarkHasAppeared: boolean;
  dismissCoachmark: () => void;
  onDismiss?: () => void;
}

const renderBeacon: RenderCoachmarkArrow = (arrow) => <CoachmarkBeaconArrow {...arrow} />;

function OnceShownCoachmark({
  coachmarkRef,
  coachmarkHasAppeared,
  dismissCoachmark,
  onDismiss,
  renderArrow = renderBeacon,
  children,
  ...coachmarkProps
}: AppCoachmarkProps) {
  const coachmark = useRef<CoachmarkHandle>(null);

  useImperativeHandle(
    coachmarkRef,
    () => ({
      async show() {
        if (!coachmarkHasAppeared) await coachmark.current?.show();
      },
    }),
    [coachmarkHasAppeared],
  );

  if (isWeb()) return children;
  return (
    <Coachmark
      renderArrow={renderArrow}
      onHide={() => {
        dismissCoachmark();
        onDismiss?.();
      }}
      {...coachmarkProps}
      ref={coachmark}
    >
      {children}
    </Coachmark>
  );
}

OnceShownCoachmark.smartKeyName = 'message';

/** A coachmark that its owner marks as seen; its message may come from a smart key. */
export const AppCoachmark = withSmartKey(OnceShownCoachmark);
