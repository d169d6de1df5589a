import { type Ref, useImperativeHandle, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { SeatIcon } from './SeatIcon';
import { isFilled, type SeatCard } from './seatCards';

const { color, spacing, typography } = appResources;

export interface SeatCardStripHandle {
  scrollToStart: () => void;
  /** Brings a card into the middle. */
  scrollToCard: (index: number) => void;
}

interface SeatCardStripProps {
  cards: SeatCard[];
  ref: Ref<SeatCardStripHandle>;
}

/** The tickets, each with its seat. */
export function SeatCardStrip({ cards, ref }: SeatCardStripProps) {
  const list = useRef<FlatList>(null);
  useImperativeHandle(
    ref,
    () => ({
      scrollToStart: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
      scrollToCard: (index) => list.current?.scrollToIndex({ index, viewPosition: 0.5 }),
    }),
    [],
  );
  return (
    <FlatList
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={cards}
      initialNumToRender={cards.length}
      keyExtractor={(_, index) => `key_${index}`}
      renderItem={({ item, index }) => <Card number={index + 1} card={item} />}
      // A card that isn't drawn yet can't be brought anywhere.
      onScrollToIndexFailed={() => {}}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    />
  );
}

function Card({ number, card }: { number: number; card: SeatCard }) {
  const { sectionLabel, rowLabel, seatLabel } = isFilled(card) ? card : {};
  const lines = [
    sectionLabel || '-',
    rowLabel ? `${getText('event_seat_picker_row_label')}: ${rowLabel}` : '-',
    seatLabel ? `${getText('event_seat_picker_seat_label')}: ${seatLabel}` : '-',
  ];
  return (
    <ZNKCardView style={styles.card}>
      <ZNKText style={styles.number}>{number}</ZNKText>
      <SeatIcon width={12} height={12} accentColor={color.uiBluePrimary} />
      <View style={styles.texts}>
        {lines.map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: there are always these three.
          <ZNKText key={index} numberOfLines={1} style={styles.text}>
            {line}
          </ZNKText>
        ))}
      </View>
    </ZNKCardView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: color.uiLightNeutral },
  cards: { gap: spacing.xs, padding: spacing.xs },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    minWidth: 80,
    paddingHorizontal: spacing.xs,
  },
  number: { ...typography.title1, marginRight: spacing.xxs, color: color.uiDarkPrimary },
  texts: { maxWidth: 64, marginLeft: spacing.xxs },
  text: { fontSize: 10, lineHeight: 13, color: color.uiDarkSecondary },
});
