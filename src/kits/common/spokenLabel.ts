/** What the kits' icon buttons are called when they are read aloud. */
const english = {
  back: 'Back',
  cancel: 'Cancel',
  clear: 'Clear',
  close: 'Close',
  decrease: 'Decrease',
  increase: 'Increase',
};

export type SpokenLabel = keyof typeof english;

let translate = (label: SpokenLabel) => english[label];

/** The kits know no texts of the screens, so start-up tells them where to find these. */
export function translateSpokenLabels(lookUp: (label: SpokenLabel) => string): void {
  translate = lookUp;
}

/** To be read while drawing: the language may change. */
export const spokenLabel = (label: SpokenLabel): string => translate(label);
