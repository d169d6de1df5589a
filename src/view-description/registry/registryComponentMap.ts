import { createComponentMap } from '@/platform/viewDescription/createComponentMap';
import { AppComponentMap } from '../appComponentMap';

/** The components of the host's forms, in which the host draws some of the nodes itself. */
export const registryComponentMap = createComponentMap(
  { SelfRender: () => require('./RegistrySelfRender').default },
  AppComponentMap,
);
