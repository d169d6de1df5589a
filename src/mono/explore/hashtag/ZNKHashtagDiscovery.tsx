/** Hashtags to discover, inside the host’s search page. It is still to come, and draws nothing. */
export const ZNKHashtagDiscovery = () => null;
