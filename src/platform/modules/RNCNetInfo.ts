/** What the phone knows of its network. */
export interface RNCNetInfo {
  getCurrentState(requestedInterface: string | null): Promise<{ isConnected?: boolean | null }>;
}
