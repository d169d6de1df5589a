import { createStandInHost } from '@host/standInHost';

/** Comes first: modules read the host while they load. */
Object.assign(globalThis, { nativeModuleProxy: createStandInHost({ os: 'web' }).modules });
