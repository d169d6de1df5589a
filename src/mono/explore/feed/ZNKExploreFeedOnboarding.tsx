/** The choice of interests before the first feed. It is still to come, and draws nothing. */
export const ZNKExploreFeedOnboarding = () => null;
