import { navigationService } from './navigationService';
import type { RouteParams } from './types';

/**
 * Opens a screen as a side effect of a store action, so that code which only dispatches can navigate. No
 * reducer handles the action that it returns.
 */
export function push(routeName: string, params: RouteParams = {}): { type: 'VELTROS/SKIPME' } {
  navigationService.push({ routeName, params });
  return { type: 'VELTROS/SKIPME' };
}
