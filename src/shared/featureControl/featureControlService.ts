import { hostModule } from '@/platform/hostModules';
import type { FeatureControl } from '@/platform/modules/QVNFeatureControl';

export type { FeatureControl };

/** The host's remote settings. Each call asks anew. */
export const featureControlService = {
  /** Nothing where no feature has this name, which its readers take for one that is switched off. */
  async getFeature(name: string): Promise<FeatureControl | undefined> {
    return (await hostModule('QVNFeatureControl').getFeature(name)) ?? undefined;
  },
};
