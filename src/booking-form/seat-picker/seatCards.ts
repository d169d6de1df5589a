import type { ChartSeatMessage } from './seatPickerRecords';

interface FilledSeatCard {
  /** The seat's id at the service. */
  id: string;
  sectionLabel?: string;
  rowLabel?: string;
  seatLabel?: string;
}

/** One for each ticket. */
export type SeatCard = FilledSeatCard | { isEmptyCard: true };

const emptyCard: SeatCard = { isEmptyCard: true };

export const isFilled = (card: SeatCard): card is FilledSeatCard => 'id' in card;

export const createSeatCards = (count: number): SeatCard[] =>
  Array.from({ length: count }, () => emptyCard);

/**
 * The cards after a seat was picked, which takes the first empty card, or given back. Nothing where no card has to
 * change.
 */
export function applySeat(
  cards: SeatCard[],
  { id, selected, labels }: ChartSeatMessage,
): { cards: SeatCard[]; changedIndex: number } | undefined {
  const changedIndex = cards.findIndex((card) =>
    selected ? !isFilled(card) : isFilled(card) && card.id === id,
  );
  if (changedIndex < 0) return undefined;
  const { section, parent, own } = labels;
  const card = selected
    ? { id, sectionLabel: section, rowLabel: parent, seatLabel: own }
    : emptyCard;
  return {
    cards: cards.map((other, index) => (index === changedIndex ? card : other)),
    changedIndex,
  };
}
