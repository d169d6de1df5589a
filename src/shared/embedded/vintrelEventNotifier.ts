import { hostModule } from '@/platform/hostModules';

/** The component id of notices that concern a root as a whole. */
export const COMPONENT_ID = { INTERNAL: 'internal' } as const;

export const INTERACTION_TYPE = {
  RENDER: 'render',
  CLICK: 'click',
  CHANGE: 'change',
  FOCUS: 'focus',
} as const;

const notifier = () => hostModule('VintrelEventNotifier');

/** What the roots inside the host's own screens tell it. */
export const vintrelEventNotifier = {
  onNotify(
    rootTag: number,
    componentId: string | null,
    interactionType: string,
    payload: unknown = {},
  ): void {
    notifier().onNotify(rootTag, componentId, interactionType, payload);
  },
  /** Resolves with the host's answer. */
  onPreEvent: (
    rootTag: number,
    callbackId: unknown,
    functionName: string,
    data: unknown = {},
  ): Promise<unknown> => notifier().onPreEvent(rootTag, callbackId, functionName, data),
  onPostEvent(
    rootTag: number,
    callbackId: unknown,
    functionName: string,
    data: unknown = {},
  ): void {
    notifier().onPostEvent(rootTag, callbackId, functionName, data);
  },
  onRender(rootTag: number): void {
    vintrelEventNotifier.onNotify(rootTag, COMPONENT_ID.INTERNAL, INTERACTION_TYPE.RENDER);
  },
};
