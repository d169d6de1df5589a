import { sample } from '@host/sample';

/** The photo is too large. */
export default sample(() => 413);
