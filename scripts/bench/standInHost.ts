import { createStandInHost } from '@host/standInHost';

export const host = createStandInHost({ os: 'web' });

/** Comes first: modules read the host while they load. */
Object.assign(globalThis, { nativeModuleProxy: host.modules });
