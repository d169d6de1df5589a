export interface BackendHost {
  production: string;
  staging: string;
}

/** The hosts of every backend service, by the service's domain name, or its own name without one. */
export const backendHosts = {
  bookmark: {
    production: 'bookmark.api.quorvanta.com',
    staging: 'user-content-platform.staging.quorvanta.com',
  },
  content: {
    production: 'content.api.quorvanta.com',
    staging: 'content.staging.quorvanta.com',
  },
  cx: {
    production: 'help-center.api.quorvanta.com',
    staging: 'help-center.staging.quorvanta.com',
  },
  discovery_fpr: {
    production: 'flight-discovery.api.quorvanta.com',
    staging: 'flight-discovery.staging.quorvanta.com',
  },
  experience: {
    production: 'experience.api.quorvanta.com',
    staging: 'experience.staging.quorvanta.com',
  },
  follow: {
    production: 'follow.api.quorvanta.com',
    staging: 'follow.staging.quorvanta.com',
  },
  insurance: {
    production: 'insurance.api.quorvanta.com',
    staging: 'insurance.staging.quorvanta.com',
  },
  /** Holidays are the same everywhere, so staging asks the production host too. */
  locale: {
    production: 'locale.api.quorvanta.com',
    staging: 'locale.api.quorvanta.com',
  },
  merchandising: {
    production: 'merchandising.api.quorvanta.com',
    staging: 'merchandising.staging.quorvanta.com',
  },
  messaging: {
    production: 'messaging.api.quorvanta.com',
    staging: 'messaging.staging.quorvanta.com',
  },
  payment: {
    production: 'payment.api.quorvanta.com',
    staging: 'payment.staging.quorvanta.com',
  },
  /** Sends what editors write to their phones, over a socket. */
  preview: {
    production: 'preview.api.quorvanta.com',
    staging: 'preview.staging.quorvanta.com',
  },
  tdm: {
    production: 'flight-disruption.api.quorvanta.com',
    staging: 'flight-disruption.staging.quorvanta.com',
  },
  trip: {
    production: 'trip.api.quorvanta.com',
    staging: 'trip.staging.quorvanta.com',
  },
  user: {
    production: 'user.api.quorvanta.com',
    staging: 'user.staging.quorvanta.com',
  },
  user_campaign: {
    production: 'user-campaign.api.quorvanta.com',
    staging: 'user-campaign.staging.quorvanta.com',
  },
  vacation: {
    production: 'vacation.api.quorvanta.com',
    staging: 'vacation.staging.quorvanta.com',
  },
  weather: {
    production: 'weather.api.quorvanta.com',
    staging: 'weather.staging.quorvanta.com',
  },
} satisfies Record<string, BackendHost>;
