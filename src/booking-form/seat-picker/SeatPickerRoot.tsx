/** The seat map of an event. It is still to come, and draws nothing. */
export const SeatPickerRoot = () => null;
