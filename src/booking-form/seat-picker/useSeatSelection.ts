import { type RefObject, useRef, useState } from 'react';
import type { SeatCardStripHandle } from './SeatCardStrip';
import { applySeat, createSeatCards, isFilled } from './seatCards';
import type { ChartSeatMessage } from './seatPickerRecords';

/** The seats as the chart tells of them, one after the other and faster than a page draws. */
export function useSeatSelection(
  numberOfPax: number,
  strip: RefObject<SeatCardStripHandle | null>,
) {
  const [cards, setCards] = useState(() => createSeatCards(numberOfPax));
  const latest = useRef({ cards, holdToken: undefined as string | undefined });
  const activeCardIndex = useRef<number>(undefined);

  const show = (next: typeof cards) => {
    latest.current.cards = next;
    setCards(next);
  };

  return {
    cards,
    seats: cards.filter(isFilled),
    /** The last token under which the service holds seats. */
    getHoldToken: () => latest.current.holdToken,

    apply(message: ChartSeatMessage) {
      latest.current.holdToken = message.chart.holdToken || latest.current.holdToken;
      const change = applySeat(latest.current.cards, message);
      if (!change) return;
      show(change.cards);
      const { changedIndex } = change;
      if (changedIndex !== activeCardIndex.current) strip.current?.scrollToCard(changedIndex);
      activeCardIndex.current = changedIndex;
    },

    clear: () => show(createSeatCards(numberOfPax)),
  };
}
