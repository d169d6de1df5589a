import './standInHost';
import { compareViewDescription } from './viewDescription';
Object.assign(globalThis, { compareViewDescription });
