/** What the kits' icons and wheels are called when they are read aloud, and their buttons when nobody names them. */
const english = {
  back: 'Back',
  cancel: 'Cancel',
  clear: 'Clear',
  close: 'Close',
  completed: 'Completed',
  decrease: 'Decrease',
  hour: 'Hour',
  increase: 'Increase',
  loading: 'Loading',
  minute: 'Minute',
};

type SpokenLabel = keyof typeof english;

let translate = (label: SpokenLabel) => english[label];

/** The kits know no texts of the screens, so start-up tells them where to find these. */
export function translateSpokenLabels(lookUp: (label: SpokenLabel) => string): void {
  translate = lookUp;
}

/** To be read while drawing: the language may change. */
export const spokenLabel = (label: SpokenLabel): string => translate(label);

/** For a button that does the same to each of several things: "Increase, Adults". */
export const spokenLabelOf = (label: SpokenLabel, thing?: string): string =>
  thing ? `${spokenLabel(label)}, ${thing}` : spokenLabel(label);
