/** What the phone knows of its network. Sends `netInfo.networkStatusDidChange` while somebody listens. */
export interface RNCNetInfo {
  getCurrentState(requestedInterface: string | null): Promise<{ isConnected?: boolean | null }>;
  addListener(eventName: string): void;
  removeListeners(count: number): void;
}
