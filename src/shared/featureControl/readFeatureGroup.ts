import { type FeatureControl, featureControlService } from './featureControlService';

/**
 * The properties of the features that another one lists in its `group`, those that are switched off left out:
 *
 *     const tabs = await readFeatureGroup<Tab>(feature.properties?.group);
 *
 * Where one of them can't be read, or doesn't exist, the whole group is empty.
 */
export async function readFeatureGroup<Properties extends object>(
  group: unknown,
): Promise<Properties[]> {
  if (!Array.isArray(group)) return [];
  try {
    const features = await Promise.all(group.map((name) => featureControlService.getFeature(name)));
    if (!features.every(isFeature)) return [];
    return features
      .filter(({ enabled }) => enabled)
      .map(({ properties }) => ({ ...properties }) as Properties);
  } catch {
    return [];
  }
}

const isFeature = (feature?: FeatureControl): feature is FeatureControl => feature !== undefined;
