import type { ComponentType, Ref } from 'react';
import { withVisibilityContainerMonitor } from './VisibilityContainer';

interface RootProps {
  /** The list's own handle. */
  forwardedRef?: Ref<never>;
  /** Whether the list scrolls by itself, and not with the page around it. */
  scrollable?: boolean;
}

/** Makes a list the root of the monitoring: only inside one are monitors told what can be seen. */
export function withVisibilityRootMonitor<Props extends object>(
  List: ComponentType<Props>,
): ComponentType<Props & RootProps> {
  const MonitoredList = withVisibilityContainerMonitor(List) as ComponentType<object>;

  return function VisibilityRootMonitor({ forwardedRef, scrollable = true, ...props }) {
    return <MonitoredList scrollEnabled={scrollable} {...props} {...{ ref: forwardedRef }} />;
  };
}
