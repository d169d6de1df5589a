/** Shows choices, of which the first cancels, and tells which one was pressed. */
export type ShowActionSheet = (
  title: string,
  choices: string[],
  onChoose: (index: number) => void,
) => void;

/** Only an iPhone has a sheet of its own for that. */
export const showActionSheet: ShowActionSheet | undefined = undefined;
