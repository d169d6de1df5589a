/*
 * Opens the root `kit`, from the package of the same name, without props.
 */
import type { Area } from './Area';

export const kits: Area = {
  packageOfRoot: { kit: 'kit' },
  openings: { 'While developing': [{ title: 'Component kits', root: 'kit' }] },
};
