/** One card of the explore feed, inside a list of the host. It is still to come, and draws nothing. */
export const ZNKExploreFeedMasonryItem = () => null;
