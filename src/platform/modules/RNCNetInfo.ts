/** What the phone knows of its network. Sends `netInfo.networkStatusDidChange` while somebody listens. */
export interface RNCNetInfo {
  getCurrentState(requestedInterface: string | null): Promise<NetworkState>;
  addListener(eventName: string): void;
  removeListeners(count: number): void;
}

interface NetworkState {
  /** Such as "wifi", "cellular" or "none"; "unknown" until the phone has looked. */
  type?: string;
  isConnected?: boolean | null;
}
