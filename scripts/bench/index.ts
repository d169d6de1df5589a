import './standInHost';
import { compareCalendars } from './calendar';
import { compareOpening } from './openRoot';
import { compareTextLookup } from './textLookup';

Object.assign(globalThis, { compareCalendars, compareOpening, compareTextLookup });
