import { AppComponentMap } from '../appComponentMap';
import { createComponentMap } from '../createComponentMap';

/** The components of the host's forms, in which the host draws some of the nodes itself. */
export const registryComponentMap = createComponentMap(
  { SelfRender: () => require('./RegistrySelfRender').default },
  AppComponentMap,
);
