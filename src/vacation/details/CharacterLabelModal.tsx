/*
 * Shows the labels as a horizontal list of cards in a full-screen modal, and reports a label once
 * its card has stayed wholly in view for `VIEW_TIME`. Scroll events go to `follow`, which works
 * out the card from the offset. The card and its timer are kept in refs, so scrolling causes no
 * render here. A product press goes the other way, out through the modal, which closes before the
 * link opens.
 */
import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { cardStart, restAtCards } from '@/kits/common/scroll/restAtCards';
import type { ScrollEvent } from '@/kits/common/scroll/useScrollRest';
import { ZNKCardView, ZNKLineDivider, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import { VacationFullScreenModal } from '@/vacation/shared/VacationFullScreenModal';
import { CharacterProductList, type CharacterProductListProps } from './CharacterProductList';
import { CharacterScoreRing } from './CharacterScoreRing';
import type { CharacterScore } from './detailsRequests';

/** How long a label must have been in view until it counts as seen, in milliseconds. */
const VIEW_TIME = 1000;

interface LabelsProps extends Pick<CharacterProductListProps, 'itemClickable' | 'onItemPress'> {
  data: CharacterScore[];
  initialIndex: number;
  onSwipeCharacter: (label: CharacterScore) => void;
}

/**
 * Adds what the frame needs. The rest is handed on to `Labels` as it is, except `onItemPress`,
 * which is wrapped first.
 */
interface CharacterLabelModalProps extends LabelsProps {
  isVisible: boolean;
  onClose: () => void;
  title: string;
}

/** All that a place is known for, side by side, with what to do there. */
export const CharacterLabelModal = ({
  isVisible,
  onClose,
  title,
  onItemPress,
  ...labels
}: CharacterLabelModalProps) => (
  <VacationFullScreenModal
    isVisible={isVisible}
    onClose={onClose}
    title={title}
    subtitle={getText('vacation_mirabo_character_label_modal_subtitle')}
  >
    <Labels
      {...labels}
      onItemPress={(product, index) => {
        // The link isn't opened directly, as the modal still lies over the page at that moment. It
        // is left to run after the close.
        interactionHelpers.runAfterModalClose(onClose, () =>
          deepLinkOpener.openURL(product.deeplink),
        );
        // The parent hears of the press without waiting for the modal to close.
        onItemPress(product, index);
      }}
    />
  </VacationFullScreenModal>
);

function Labels({ data, initialIndex, onSwipeCharacter, ...products }: LabelsProps) {
  // Leaves a fifth of the width for the next card, which hints that there is more: a window of 400
  // gives cards of 320 and shows 80 of the neighbour. The hook renders again when the window
  // changes its size.
  const cardWidth = 0.8 * useWindowDimensions().width;
  /** The first card that is wholly in view; nothing between two of them. */
  const inView = useRef<number | undefined>(initialIndex);
  const viewTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a timer that still runs on unmount, so no label is reported after the list is gone.
  useEffect(() => () => clearTimeout(viewTimer.current), []);

  const follow = ({ nativeEvent }: ScrollEvent) => {
    // With cards of 320 in a view of 400, an offset of 320 gives first = ceil(319 / 320) = 1, and
    // its end at 640 lies within 721, so card 1 is in view. At 160 first is 1 too, but 640 is
    // beyond 561, so none is. Without the pixel of tolerance, a rest at 320.4 would give card 2
    // and then none.
    const left = nativeEvent.contentOffset.x;
    const right = left + nativeEvent.layoutMeasurement.width;
    // Phones and browsers rest at whole pixels.
    const first = Math.ceil((left - 1) / cardWidth);
    const next = (first + 1) * cardWidth <= right + 1 ? first : undefined;
    // Many events come for the same card, and leaving here keeps its timer running. As the ref
    // starts with `initialIndex`, the label that the modal opened with is reported only after
    // somebody swipes away and back.
    if (next === inView.current) return;
    inView.current = next;
    // Also runs when no card is wholly in view, so a label that was passed quickly isn't reported.
    clearTimeout(viewTimer.current);
    if (next === undefined) return;
    viewTimer.current = setTimeout(() => onSwipeCharacter(data[next]), VIEW_TIME);
  };

  // `getItemLayout` lets the list start at `initialIndex` without measuring the cards before it:
  // index 2 at a width of 320 starts at 640. It has to agree with the width given to each card and
  // with the sums in `follow`, so all three use `cardWidth`. A throttle of 16 ms means about one
  // event per frame at 60 Hz.
  return (
    <View style={styles.ground}>
      <FlatList
        {...restAtCards(cardWidth, 0)}
        data={data}
        keyExtractor={flatListKeyExtractor}
        initialScrollIndex={initialIndex}
        getItemLayout={(_, index) => ({ length: cardWidth, offset: cardWidth * index, index })}
        onScroll={follow}
        scrollEventThrottle={16}
        renderItem={({ item }) => (
          <View style={[styles.place, { width: cardWidth }, cardStart]}>
            <ZNKCardView elevation="raised" style={styles.card}>
              <View style={styles.head}>
                <CharacterScoreRing width={42} height={42} score={Number(item.score ?? 0)} />
                <View style={styles.texts}>
                  <ZNKText variant="title-2">{item.character}</ZNKText>
                  {item.subtitle ? (
                    <ZNKText variant="ui-tiny" ink="secondary">
                      {item.subtitle}
                    </ZNKText>
                  ) : null}
                </View>
              </View>
              <ZNKLineDivider type="HORIZONTAL" variant="lightSubtle" />
              {item.caption ? (
                <ZNKText variant="title-3" accessibilityRole="header" style={styles.caption}>
                  {item.caption}
                </ZNKText>
              ) : null}
              <CharacterProductList {...products} items={item.products} cardWidth={cardWidth} />
            </ZNKCardView>
          </View>
        )}
      />
    </View>
  );
}

const { color, spacing } = appResources;
/**
 * `flexShrink` lets a card with many products become shorter than its content and stay within the
 * height of the modal.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: color.uiLightStain },
  place: { paddingVertical: spacing.m, paddingHorizontal: spacing.xs },
  card: { flexShrink: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: spacing.s },
  texts: { flex: 1, gap: 2 },
  caption: { paddingTop: spacing.s, paddingHorizontal: spacing.s },
});
