/** Sends the event that `EVENT_KEY` names each time the user logs in or out. */
export interface QVNLoginStateListener {
  readonly EVENT_KEY: string;
  /** How an iPhone learns whether anybody listens. */
  addListener(event: string): void;
  removeListeners(count: number): void;
}
