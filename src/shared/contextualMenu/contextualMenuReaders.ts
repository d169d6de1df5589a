import type { CompatNavigation } from '@/shared/navigation/types';
import { CONFIG_PARAM, type ContextualMenuEntry, IS_VISIBLE_PARAM } from './contextualMenuActions';
import { getDefaultMapping } from './getDefaultMapping';

type ParamsReader = Pick<CompatNavigation, 'getParam'>;

export const getConfigContextualMenu = (navigation: ParamsReader): ContextualMenuEntry[] =>
  navigation.getParam(CONFIG_PARAM, getDefaultMapping());

export const getIsContextualMenuVisible = (navigation: ParamsReader): boolean =>
  navigation.getParam(IS_VISIBLE_PARAM, false);
