import { type ComponentType, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { useLatest } from '@/platform/useLatest';

export interface CoachmarkTooltipHandle {
  showTooltip(): void;
}

export interface CoachmarkTooltipProps {
  forwardedRef?: Ref<CoachmarkTooltipHandle>;
  /** Draws the tooltip while it is visible. */
  component: ComponentType<{ visible: boolean; dismiss: () => void }>;
  tooltipHasAppeared: boolean;
  dismissTooltip: () => void;
  /** Shows the tooltip after the time-out, in place of calling `onTimeout`. */
  autoshow?: boolean;
  /** In milliseconds, from when the tooltip is placed. */
  timeout: number;
  onTimeout?: () => void;
}

export function CoachmarkTooltip({
  forwardedRef,
  component: Tooltip,
  tooltipHasAppeared,
  dismissTooltip,
  autoshow = false,
  timeout,
  onTimeout,
}: CoachmarkTooltipProps) {
  const [visible, setVisible] = useState(false);
  const latest = useLatest({ tooltipHasAppeared, autoshow, onTimeout });

  useEffect(() => {
    const timer = setTimeout(() => {
      if (latest.current.tooltipHasAppeared) return;
      if (latest.current.autoshow) setVisible(true);
      else latest.current.onTimeout?.();
    }, timeout);
    return () => clearTimeout(timer);
  }, [timeout, latest]);

  useImperativeHandle(forwardedRef, () => ({ showTooltip: () => setVisible(true) }), []);

  const dismiss = () => {
    setVisible(false);
    dismissTooltip();
  };
  return <Tooltip visible={visible} dismiss={dismiss} />;
}
