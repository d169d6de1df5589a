import { type ComponentType, useEffect, useState } from 'react';
import { copyStatics } from '@/platform/copyStatics';
import { type FeatureControl, featureControlService } from './featureControlService';

/** The feature by its name, and nothing until it is read or while it is switched off. */
type FeatureControls = Record<string, FeatureControl | undefined>;

export interface FeatureControlProps {
  featureControl: FeatureControls;
}

/** Gives a component one of the host's remote settings. */
export const withFeatureControl =
  (featureName: string) =>
  <Props extends FeatureControlProps, Statics extends object>(
    Component: ComponentType<Props> & Statics,
  ) => {
    const Inner: ComponentType<Props> = Component;

    function WithFeatureControl(props: Omit<Props, keyof FeatureControlProps>) {
      const [featureControl, setFeatureControl] = useState<FeatureControls>({});

      useEffect(() => {
        let isShown = true;
        featureControlService.getFeature(featureName).then(
          (feature) => {
            if (isShown) setFeatureControl(feature?.enabled ? { [featureName]: feature } : {});
          },
          () => {
            // A feature that can't be read stays switched off.
          },
        );
        return () => {
          isShown = false;
        };
      }, []);

      return <Inner {...({ ...props, featureControl } as unknown as Props)} />;
    }
    return copyStatics(WithFeatureControl, Component as Statics);
  };
