import { useEffect, useState } from 'react';
import { type FeatureControl, featureControlService } from './featureControlService';

const MISSING: FeatureControl = { enabled: false };

/** One of the host's remote settings. Nothing until it is read, and for good where it can't be. */
export function useFeatureFlag(name: string): FeatureControl | undefined {
  const [feature, setFeature] = useState<FeatureControl>();
  useEffect(() => {
    let isShown = true;
    featureControlService.getFeature(name).then(
      (found = MISSING) => {
        if (isShown) setFeature(found);
      },
      () => {},
    );
    return () => {
      isShown = false;
    };
  }, [name]);
  return feature;
}
