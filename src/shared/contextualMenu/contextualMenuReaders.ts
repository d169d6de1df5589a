import type { CompatNavigation } from '@/shared/navigation/types';
import { CONFIG_PARAM, type ContextualMenuEntry, IS_VISIBLE_PARAM } from './contextualMenuActions';
import { getDefaultMapping } from './getDefaultMapping';

type ParamsReader = Pick<CompatNavigation, 'getParam'>;

/** The rows that a screen has set. A link can bring a text of that name, which sets none. */
export function getConfigContextualMenu(navigation: ParamsReader): ContextualMenuEntry[] {
  const rows = navigation.getParam(CONFIG_PARAM);
  return Array.isArray(rows) ? rows : getDefaultMapping();
}

export const getIsContextualMenuVisible = (navigation: ParamsReader): boolean =>
  navigation.getParam(IS_VISIBLE_PARAM, false);
