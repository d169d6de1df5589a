import { createComponentMap } from '@/platform/viewDescription/createComponentMap';
import { AppComponentMap } from './appComponentMap';

/** The components of promotions. */
export const PromoComponentMap = createComponentMap({}, AppComponentMap);
