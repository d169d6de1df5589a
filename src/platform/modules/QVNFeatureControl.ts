/** A remote setting, which changes what the screens offer without a new release. */
export interface FeatureControl {
  enabled: boolean;
  /** Texts for the most part: a switch is on at "true", and numbers are written out. */
  properties?: Record<string, unknown>;
}

export interface QVNFeatureControl {
  getFeature(name: string): Promise<FeatureControl | null>;
}
