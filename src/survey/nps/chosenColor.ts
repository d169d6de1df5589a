/** The ground of what a customer has chosen. */
export const CHOSEN_COLOR = '#D1F0FF';
