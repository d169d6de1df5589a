import { copyStatics } from '@/platform/copyStatics';
import { createComponentMap } from '@/platform/viewDescription/createComponentMap';
import type { ComponentMap, NodeComponent, NodeProps } from '@/platform/viewDescription/types';
import type { AppendLog } from '@/user/explore/root/LogProvider';

/** The same components, whose events go into the log and nowhere else. */
export function createLoggingMap(map: ComponentMap, appendLog: AppendLog): ComponentMap {
  const names = Object.keys(map);
  return createComponentMap(
    Object.fromEntries(
      names.map((name) => [name, () => withLoggedEvents(map[name], name, appendLog)]),
    ),
  );
}

function withLoggedEvents(Component: NodeComponent, componentName: string, appendLog: AppendLog) {
  function LoggingComponent(props: NodeProps) {
    const log = (eventName: string, payload?: object) =>
      appendLog(
        eventName,
        { ...payload, trackingSpec: props.trackingSpec, componentName },
        'tracking',
      );
    return <Component {...props} onTrack={log} />;
  }
  return copyStatics(LoggingComponent, Component);
}
