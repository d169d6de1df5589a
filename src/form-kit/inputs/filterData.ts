import { isRecord } from '@/platform/isRecord';

/**
 * The elements that hold the keyword, in capitals or small letters: texts themselves, records in one of the
 * fields that `filterKeys` names, or in any.
 */
export function filterData<Element>(
  keyword = '',
  data?: readonly Element[] | null,
  filterKeys?: readonly string[],
): Element[] {
  const wanted = keyword.toLowerCase();
  const holdsKeyword = (text: unknown) =>
    typeof text === 'string' && text.toLowerCase().includes(wanted);
  return (data ?? []).filter((element) =>
    isRecord(element)
      ? (filterKeys ?? Object.keys(element)).some(
          (key) => element[key] && holdsKeyword(element[key]),
        )
      : holdsKeyword(element),
  );
}
