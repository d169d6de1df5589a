import type { ComponentMap } from '@/platform/viewDescription/types';
import { orvelComponentMap } from '@/user/explore/article/orvelComponentMap';
import { AppComponentMap } from '@/view-description/appComponentMap';
import { PromoComponentMap } from '@/view-description/PromoComponentMap';

/** What the tools of the editors write for. Any other tool writes for the application itself. */
const componentMaps = new Map<string, ComponentMap>([
  ['orvel', orvelComponentMap],
  ['promo', PromoComponentMap],
]);

export const getComponentMap = (toolName: string): ComponentMap =>
  componentMaps.get(toolName) ?? AppComponentMap;
