import { createContext, type PropsWithChildren, useCallback, useMemo, useState } from 'react';

type LogType = 'tracking' | 'fetching' | 'error';

export interface LogEntry {
  datetime: Date;
  /** The name of an event, or the address of a request. */
  eventName: string;
  payload: Record<string, unknown>;
  type: LogType;
  /** What sent an event, by its name in the component map. */
  componentName?: string;
}

export type AppendLog = (
  eventName: string,
  payload: Record<string, unknown>,
  type: LogType,
) => void;

interface Log {
  /** Oldest first. */
  logs: LogEntry[];
  appendLog: AppendLog;
  clearLog: () => void;
}

const ignore = () => {};

/** What the screens of the root noted since it opened. */
export const LogContext = createContext<Log>({ logs: [], appendLog: ignore, clearLog: ignore });

export function LogProvider({ children }: PropsWithChildren) {
  const [logs, setLogs] = useState<LogEntry[]>([]);

  const appendLog = useCallback<AppendLog>((eventName, { componentName, ...payload }, type) => {
    const entry: LogEntry = {
      datetime: new Date(),
      eventName,
      payload,
      type,
      componentName: componentName as string | undefined,
    };
    setLogs((earlier) => [...earlier, entry]);
  }, []);
  const clearLog = useCallback(() => setLogs([]), []);

  const log = useMemo(() => ({ logs, appendLog, clearLog }), [logs, appendLog, clearLog]);
  return <LogContext value={log}>{children}</LogContext>;
}
