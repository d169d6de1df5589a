export interface QVNExploreNotifier {
  /** Called when a traveller leaves the people that explore recommends. */
  notifyFollowingChanged(change: {
    /** Whether somebody is followed now who wasn't before. */
    isFollowingChanged: boolean;
  }): void;
}
