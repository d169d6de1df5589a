/** The explore feed inside the host’s home page. It is still to come, and draws nothing. */
export const ZNKExploreFeedListContainer = () => null;
