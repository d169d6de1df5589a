import { clamp } from '../clamp';

export type SliderValue = number | readonly number[];

/**
 * The value of each thumb: within the scale and, of several, in ascending order. An entry that is not a number
 * takes the value before it.
 */
export function prepareValuesFromProps(
  value: SliderValue | undefined,
  maximum: number,
  minimum: number,
): number[] {
  const given = [value].flat();
  const values: number[] = [];
  // There is no slider without a thumb.
  for (const entry of given.length > 0 ? given : [undefined]) {
    const isNumber = typeof entry === 'number' && !Number.isNaN(entry);
    values.push(clamp(isNumber ? entry : (values.at(-1) ?? 0), minimum, maximum));
  }
  return values.sort((one, other) => one - other);
}
