/** Leaves the height of a line to its font. */
export const fontLineHeight = 0;
