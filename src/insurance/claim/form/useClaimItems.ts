import { useRef, useState } from 'react';
import type { ReusableComponentAnswer } from '@/insurance/product-form/ReusableComponentAnswer';
import { getText } from '@/localisation/i18nFacade';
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

/** Holds all that was filled in, for as long as the form is there. */
export function useClaimItems(sections: readonly ClaimFormSection[], openEditor: OpenEditor) {
  const [items, setItems] = useState(() => createItems(sections));
  const cards = useRef(new Map<string, ItemCard>()).current;
  const latest = useLatest({ items, openEditor });

  const [actions] = useState((): ItemActions => {
    const change = (
      { sectionType }: ClaimFormSection,
      changeItems: (items: ClaimItem[]) => ClaimItem[],
    ) => setItems((all: ClaimItems) => ({ ...all, [sectionType]: changeItems(all[sectionType]) }));

    return {
      open: (section, { id, value: earlier }) =>
        latest.current.openEditor(section, { id, value: earlier }, (value) => {
          change(section, (list) => list.map((item) => (item.id === id ? { id, value } : item)));
          cards.get(id)?.removeError();
        }),
      remove: (section, { id }) =>
        // The last one stays, however quickly it is pressed.
        change(section, (list) => (list.length > 1 ? list.filter((item) => item.id !== id) : list)),
      add(section) {
        const last = latest.current.items[section.sectionType].at(-1);
        if (last?.value) {
          // Of two quick presses the second finds the item that the first has added.
          change(section, (list) => (list.at(-1)?.value ? [...list, createItem()] : list));
        } else if (last) {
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
