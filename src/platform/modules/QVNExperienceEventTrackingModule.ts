/** The application's own tracking of activity bookings. */
export interface QVNExperienceEventTrackingModule {
  /** Ties the events of one visit together. */
  getPageSessionId(): Promise<string>;
  trackEvent(event: object, properties?: object): unknown;
}
