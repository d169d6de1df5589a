/** Hears the roots that the host places inside its own screens, each under its root tag. */
export interface VintrelEventNotifier {
  onNotify(
    rootTag: number,
    componentId: string | null,
    interactionType: string,
    payload: unknown,
  ): void;
  /** Resolves with what the called function needs of the host. */
  onPreEvent(
    rootTag: number,
    callbackId: unknown,
    functionName: string,
    data: unknown,
  ): Promise<unknown>;
  onPostEvent(rootTag: number, callbackId: unknown, functionName: string, data: unknown): void;
}
