/** Leaves the height of a line to its font: a browser would hide the text of a line 0 high. */
export const fontLineHeight = 'normal' as unknown as number;
