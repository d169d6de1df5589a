interface Host {
  // biome-ignore lint/suspicious/noExplicitAny: the modules of a host have no type in common.
  nativeModuleProxy?: Record<string, any>;
}

/** The native modules of the host around the page, which puts them there before the shared package runs. */
export const nativeModules = (globalThis as Host).nativeModuleProxy ?? {};
