import './standInHost';
import { compareCalendars } from './calendar';
import { compareOpening } from './openRoot';
import { compareTextLookup } from './textLookup';
import { compareViewDescription } from './viewDescription';

Object.assign(globalThis, {
  compareCalendars,
  compareOpening,
  compareTextLookup,
  compareViewDescription,
});
