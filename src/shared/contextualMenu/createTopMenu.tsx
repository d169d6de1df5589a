/*
 * Builds the menu element from positional arguments, so ContextualMenuDialog can call it like a
 * plain function.
 */
import { TopMenu, type TopMenuProps } from './TopMenu';

export const createTopMenu = (
  routes: TopMenuProps['routes'],
  push: TopMenuProps['push'],
  closeButtonAction: TopMenuProps['closeButtonAction'],
  visibility: TopMenuProps['visibility'],
) => (
  <TopMenu
    routes={routes}
    push={push}
    closeButtonAction={closeButtonAction}
    visibility={visibility}
  />
);
