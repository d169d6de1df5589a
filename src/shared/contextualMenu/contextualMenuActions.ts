import type { CompatNavigation, RouteParams } from '@/shared/navigation/types';

/** One row of the menu: opens a link, or pushes a route when it names one. */
export interface ContextualMenuEntry {
  label: string;
  url?: string;
  /** Asks the host to clear the screens above the target of the link. */
  clearTop?: boolean;
  routeName?: string;
  params?: RouteParams;
}

/** The menu of a screen lives in these two parameters of the screen's own route. */
export const IS_VISIBLE_PARAM = '__contextualMenuIsVisible';
export const CONFIG_PARAM = '__contextualMenuConfig';

type ParamsOwner = Pick<CompatNavigation, 'setParams'>;

export const openContextualMenu = (navigation: ParamsOwner) =>
  navigation.setParams({ [IS_VISIBLE_PARAM]: true });

export const closeContextualMenu = (navigation: ParamsOwner) =>
  navigation.setParams({ [IS_VISIBLE_PARAM]: false });

/** Replaces the rows of one screen's menu; without any rows the screen keeps those it has. */
export function setContextualMenuConfig(
  navigation: ParamsOwner,
  config: ContextualMenuEntry[] | null | undefined,
) {
  return config && Object.keys(config).length > 0
    ? navigation.setParams({ [CONFIG_PARAM]: config })
    : undefined;
}
