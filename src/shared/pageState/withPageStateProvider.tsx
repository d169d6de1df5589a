import { config } from './config';
import { createPageStateProvider, type PageStateConfig } from './pageStateKit';

/** Wraps a navigator or a screen, so that its pages can show the base views or those of `overrides`. */
export function withPageStateProvider(overrides: PageStateConfig = {}) {
  return createPageStateProvider(mergeConfigs(config, overrides));
}

/** A new configuration in which an entry of a later one replaces the same entry of an earlier one. */
function mergeConfigs(...configs: PageStateConfig[]): PageStateConfig {
  const merged: PageStateConfig = {};
  for (const source of configs) {
    for (const [namespace, entries] of Object.entries(source)) {
      merged[namespace] = { ...merged[namespace], ...entries };
    }
  }
  return merged;
}
