import './standInHost';
import { host } from './host';
import type { Row } from './measure';
import { openingContactUs } from './openContactUs';

type Measures = (file: string) => { default: () => Promise<Row[]> };

/** A file for each feature or theme: its function measures, and gives the lines that tell of it. */
const measures = (
  require as unknown as { context(folder: string, deep: boolean, files: RegExp): Measures }
).context('./rows', false, /\.tsx?$/);

Object.assign(globalThis, {
  measure: (file: string) => measures(file).default(),
  async openContactUs(times: number) {
    const open = openingContactUs();
    for (let opened = 0; opened < times; opened++) await open();
    // The host's notes of what it was asked are its own.
    host.calls.length = 0;
    host.events.length = 0;
  },
});
