/** A phone snaps to the rows by the interval that its list was given. */
export const SpinnerSnapRule = () => null;
