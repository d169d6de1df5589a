import { type Dispatch, type SetStateAction, useRef, useState } from 'react';
import type { ReusableComponentAnswer } from '@/insurance/product-form/ReusableComponentAnswer';
import { getText } from '@/localisation/i18nFacade';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { useLatest } from '@/platform/useLatest';
import type { ClaimFormSection } from './claimFormRecords';
import { type ClaimItem, type ClaimItems, createItem, createItems } from './claimItems';
import type { ItemActions, ItemCard } from './FormItem';

/** Opens the questions of a section, and later hands over what was answered. */
type OpenEditor = (
  section: ClaimFormSection,
  item: ClaimItem,
  onSave: (answers: ReusableComponentAnswer[]) => void,
) => void;

/** What was filled in, and how to change it. Its owner outlives the form, which goes while its page loads anew. */
export type ClaimDraft = readonly [items: ClaimItems, Dispatch<SetStateAction<ClaimItems>>];

/** The items of a form: those of the draft, and an empty one in each section that nothing has happened to. */
export function useClaimItems(
  sections: readonly ClaimFormSection[],
  [draft, setDraft]: ClaimDraft,
  openEditor: OpenEditor,
) {
  const [untouched] = useState(() => createItems(sections));
  const items: ClaimItems = Object.fromEntries(
    Object.entries(untouched).map(([type, empty]) => [type, draft[type] ?? empty]),
  );
  const cards = useRef(new Map<string, ItemCard>()).current;
  const latest = useLatest({ items, openEditor });

  const [actions] = useState((): ItemActions => {
    const change = (
      { sectionType }: ClaimFormSection,
      changeItems: (items: ClaimItem[]) => ClaimItem[],
    ) =>
      setDraft((held) => ({
        ...held,
        [sectionType]: changeItems(held[sectionType] ?? untouched[sectionType]),
      }));

    /** Whatever stands below moves: where "Add" was, the second tap of a double tap would meet "Remove". */
    const move: typeof change = (...given) => {
      noteChangeUnderFinger();
      change(...given);
    };

    return {
      open(section, { id, value: earlier }) {
        latest.current.openEditor(section, { id, value: earlier }, (value) => {
          change(section, (list) => list.map((item) => (item.id === id ? { id, value } : item)));
          cards.get(id)?.removeError();
        });
      },
      remove(section, { id }) {
        move(section, (list) => list.filter((item) => item.id !== id));
      },
      add(section) {
        const last = latest.current.items[section.sectionType].at(-1);
        if (last?.value) move(section, (list) => [...list, createItem()]);
        else if (last) {
          cards.get(last.id)?.showError(getText('ins_claim_form_multiple_form_section_add_error'));
        }
      },
      keepCard(id, card) {
        if (card) cards.set(id, card);
        else cards.delete(id);
      },
    };
  });

  /** The card of the first item that is still empty. */
  const findEmptyCard = (): ItemCard | undefined => {
    const empty = sections
      .flatMap(({ sectionType }) => items[sectionType])
      .find(({ value }) => !value);
    return empty && cards.get(empty.id);
  };

  return { items, actions, findEmptyCard };
}
