/** Steps through which the host lets a traveller pass a request that the backend refused. */
export interface QVNAuthorization {
  reauthorize(): Promise<string>;
  relogin(): Promise<string>;
  handleMFA(
    userAuthSessionId: string | undefined,
    challengeCode: string | null | undefined,
    mfaMethod: string,
    action: string,
  ): Promise<string>;
  reset(): void;
}
