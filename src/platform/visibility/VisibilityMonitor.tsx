import { useContext, useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { useLatest } from '../useLatest';
import { isInViewport } from './isInViewport';
import { onEachLook } from './lookAround';
import { regionOf } from './Region';
import { VisibilityContainerContext } from './VisibilityContainer';

interface VisibilityMonitorProps extends ViewProps {
  /** Called with true when the content comes into view, and with false when it leaves. */
  onVisibilityChange?: (isVisible: boolean) => void;
  /** The share of its width and of its height that must show. */
  threshold?: number;
}

/**
 * Tells when its content is seen and no longer seen, inside a list made with `withVisibilityRootMonitor`:
 *
 *     <VisibilityMonitor onVisibilityChange={(isVisible) => isVisible && onContentSeen(item)}>
 *
 * Under another page, and behind another application, nothing is seen.
 */
export function VisibilityMonitor({
  onVisibilityChange,
  threshold = 0.5,
  ...props
}: VisibilityMonitorProps) {
  const view = useRef<View>(null);
  const container = useContext(VisibilityContainerContext);
  const latest = useLatest({ onVisibilityChange, threshold });

  useEffect(() => {
    if (!container) return;
    let wasVisible = false;
    return onEachLook((lookNumber) => {
      const region = container.findRegion(lookNumber);
      const element = view.current;
      const isVisible =
        region !== undefined &&
        element?.getBoundingClientRect !== undefined &&
        isInViewport(regionOf(element), region, latest.current.threshold);
      if (isVisible === wasVisible) return;
      wasVisible = isVisible;
      latest.current.onVisibilityChange?.(isVisible);
    });
  }, [container, latest]);

  // A phone draws no view of its own for a plain one, and then can't measure it.
  return <View {...props} ref={view} collapsable={false} />;
}
