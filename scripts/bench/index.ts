import './standInHost';
import { compareOpening } from './openRoot';
import { compareTextLookup } from './textLookup';

Object.assign(globalThis, { compareOpening, compareTextLookup });
