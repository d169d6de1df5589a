import './standInHost';
import { compareCalendars } from './calendar';
import { compareContactUs } from './openContactUs';
import { compareOpening } from './openRoot';
import { compareTextLookup } from './textLookup';
import { compareViewDescription } from './viewDescription';

Object.assign(globalThis, {
  compareCalendars,
  compareContactUs,
  compareOpening,
  compareTextLookup,
  compareViewDescription,
});
