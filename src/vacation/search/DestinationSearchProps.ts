/** What a search for places knows of its page. */
export interface DestinationSearchProps {
  /** The region in which the user looks around, if one is chosen: for tracking. */
  geoId?: string;
  geoName?: string;
  pageName: string;
  /** Opens the chosen place. */
  onItemPress: (link?: string) => void;
}

/** Who has chosen no region came by a link. */
export const getEntryPoint = (geoId?: string) => (geoId ? undefined : 'deeplink');
