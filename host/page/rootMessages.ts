import type { VintrelEventNotifier } from '@/platform/modules/VintrelEventNotifier';

/** What a root inside one of the application's screens tells it. */
export interface Notice {
  componentId: string | null;
  interactionType: string;
  payload: Record<string, unknown>;
}

interface OpenCall {
  /** Answers what the called function asks before it goes on. */
  answer?: (question: never) => unknown;
  resolve: (result: never) => void;
}

/** The application's side of its talk with the roots inside its own screens. */
export function createRootMessages(emit: (event: string, body: object) => void) {
  const listeners = new Map<number, (notice: Notice) => void>();
  const openCalls = new Map<unknown, OpenCall>();
  let callCount = 0;

  /** What the roots call. */
  const module: VintrelEventNotifier = {
    onNotify(rootTag, componentId, interactionType, payload) {
      const notice = { componentId, interactionType, payload: payload as Notice['payload'] };
      listeners.get(rootTag)?.(notice);
    },
    onPreEvent: async (_rootTag, callbackId, _functionName, question) =>
      openCalls.get(callbackId)?.answer?.(question as never),
    onPostEvent(_rootTag, callbackId, _functionName, result) {
      openCalls.get(callbackId)?.resolve(result as never);
      openCalls.delete(callbackId);
    },
  };

  return {
    module,

    listen(rootTag: number, listener: (notice: Notice) => void): void {
      listeners.set(rootTag, listener);
    },

    /** Called when a root closes. */
    forget(rootTag: number): void {
      listeners.delete(rootTag);
    },

    /** Calls a function of a root; resolves with what it gives back. */
    call<Result>(
      rootTag: number,
      functionName: string,
      args?: object,
      answer?: OpenCall['answer'],
    ): Promise<Result> {
      callCount += 1;
      const callbackId = `app-${callCount}`;
      return new Promise((resolve) => {
        openCalls.set(callbackId, { answer, resolve });
        // A phone's messages arrive when the script has ended its turn.
        setTimeout(() =>
          emit(`VINTREL_NATIVE_CALL_${rootTag}`, { ...args, functionName, callbackId }),
        );
      });
    },
  };
}

export type RootMessages = ReturnType<typeof createRootMessages>;
