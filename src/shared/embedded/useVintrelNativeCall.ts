import { useLayoutEffect } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { useLatest } from '@/platform/useLatest';
import { vintrelEventNotifier } from './vintrelEventNotifier';

const NATIVE_CALL_EVENT = 'VINTREL_NATIVE_CALL_';

/** A call of the host to a function of a root; every further field is an argument. */
export interface VintrelNativeCall {
  functionName: string;
  /** The host's own token for the call. */
  callbackId: unknown;
  [argument: string]: unknown;
}

type CallArguments = Record<string, unknown>;

interface NativeCallEntry {
  /** What the host is asked before the action runs; nothing when the action needs no answer. */
  preAction?: (args: CallArguments) => unknown;
  action?: (args: CallArguments, answer: unknown) => unknown;
}

export type NativeCallTable = Record<string, NativeCallEntry>;

/** Lets the host call these functions for as long as the component is shown. */
export function useVintrelNativeCall(rootTag: number, table: NativeCallTable): void {
  const latestTable = useLatest(table);

  // Before the host is told that the root has rendered, since it may call at once.
  useLayoutEffect(() => {
    const subscription = DeviceEventEmitter.addListener(
      NATIVE_CALL_EVENT + rootTag,
      (call: VintrelNativeCall) => answerCall(rootTag, latestTable.current, call),
    );
    return () => subscription.remove();
  }, [rootTag, latestTable]);
}

async function answerCall(
  rootTag: number,
  table: NativeCallTable,
  { functionName, callbackId, ...args }: VintrelNativeCall,
): Promise<void> {
  // Another component of the root may hold the function.
  if (!Object.hasOwn(table, functionName)) return;
  const { preAction, action } = table[functionName];
  try {
    const question = preAction?.(args);
    const answer = question
      ? await vintrelEventNotifier.onPreEvent(rootTag, callbackId, functionName, question)
      : undefined;
    const result = action?.(args, answer);
    vintrelEventNotifier.onPostEvent(rootTag, callbackId, functionName, result);
  } catch (error) {
    console.warn(`The host's call of ${functionName} failed: ${error}`);
  }
}
