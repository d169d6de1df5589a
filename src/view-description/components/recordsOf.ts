import { isRecord } from '@/platform/isRecord';

type List<Entry> = readonly (Entry | null | undefined)[] | null | undefined;

/** The entries of a list as a server sent it: an empty one costs no more than itself, and what is no list has none. */
export const entriesOf = <Entry>(list: List<Entry>): Entry[] =>
  Array.isArray(list) ? list.filter((entry) => entry != null) : [];

/** The same for records. */
export const recordsOf = <Entry extends object>(list: List<Entry>): Entry[] =>
  entriesOf(list).filter((entry) => isRecord(entry));
