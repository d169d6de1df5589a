import { host } from './host';

/** Comes first: modules read the host while they load. */
Object.assign(globalThis, { nativeModuleProxy: host.modules });
