import { getText } from '@/localisation/i18nFacade';
import { deviceInfo } from '@/platform/deviceInfo';
import { ROUTE_DEBUG_SETTINGS } from '@/shared/navigation/coreRouteNames';
import type { ContextualMenuEntry } from './contextualMenuActions';
import { URI_SCHEME_HELP, URI_SCHEME_HOME, URI_SCHEME_PROMO } from './coreUriSchemes';

const DEBUG_TITLE = 'DEBUG SETTINGS';

/** The rows of a screen that sets none of its own. Builds for testers also lead to the debug settings. */
export function getDefaultMapping(): ContextualMenuEntry[] {
  const rows: ContextualMenuEntry[] = [
    { label: getText('contextual_menu_home'), url: URI_SCHEME_HOME, clearTop: true },
    { label: getText('contextual_menu_promo'), url: URI_SCHEME_PROMO },
    { label: getText('contextual_menu_help'), url: URI_SCHEME_HELP },
  ];
  if (/staging|debug/.test(deviceInfo.getBundleId() ?? '')) {
    const params = { title: DEBUG_TITLE };
    rows.push({ label: DEBUG_TITLE, routeName: ROUTE_DEBUG_SETTINGS, params });
  }
  return rows;
}
