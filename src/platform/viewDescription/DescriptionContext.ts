import { createContext } from 'react';
import type { Registry } from './createRegistry';
import type { ComponentMap, ViewDescriptionProps } from './types';

/** What all nodes of a description share. */
export interface Description {
  /** What every component receives. */
  shared: Record<string, unknown> & { componentByName: ComponentMap };
  /** What only forms receive. */
  ofForms: Pick<ViewDescriptionProps, 'prefill' | 'autofill'>;
  /** Reads a setting when something happens, so that its change draws nothing. */
  setting: <Name extends keyof ViewDescriptionProps>(name: Name) => ViewDescriptionProps[Name];
  scrollTo: (containerId: string) => () => void;
  registry: Registry;
  /** The data of this description and of those around it. */
  lineage: readonly unknown[];
  /** Whether only the fields of its nodes are drawn, which nobody sees now. */
  isHidden: boolean;
}

/** The description that draws a component, for those that the component draws itself. */
export const DescriptionContext = createContext<Description | null>(null);

/** How many nodes lie around a component, through all descriptions. */
export const DepthContext = createContext(0);
