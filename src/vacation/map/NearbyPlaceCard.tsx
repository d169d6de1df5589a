import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronLeftIcon } from '@/kits/common/pictures/ChevronLeftIcon';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { ZNKLoadingIndicator, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { NearbyPlaceDetails } from './NearbyPlaceDetails';
import type { NearbyItem } from './nearbyRequests';

interface NearbyPlaceCardProps {
  /** Nothing while it loads. */
  place?: NearbyItem;
  index: number;
  totalItems: number;
  /** There is no place to wait for. */
  isEmpty: boolean;
  onStep: (by: 1 | -1) => void;
  onOpen: () => void;
}

/** The selected place, and the way to the one before and behind it. */
export function NearbyPlaceCard({
  place,
  index,
  totalItems,
  isEmpty,
  onStep,
  onOpen,
}: NearbyPlaceCardProps) {
  // What stands above the card keeps its place while the next details load.
  const [height, setHeight] = useState(80);
  if (isEmpty) {
    return (
      <View style={[styles.card, styles.waiting, { height: height + PAGER_HEIGHT }]}>
        <ZNKText variant="title-3">{getText('vacation_more_places_empty_title')}</ZNKText>
      </View>
    );
  }
  const drawStep = (by: 1 | -1) => {
    const Icon = by === 1 ? ChevronRightIcon : ChevronLeftIcon;
    return (
      <ZNKTouchableWrapper
        accessibilityLabel={getText(by === 1 ? 'general_button_next' : 'general_button_previous')}
        disabled={totalItems === 0}
        hitSlop={spacing.xs}
        onPress={() => onStep(by)}
      >
        <View>
          <Icon width={28} height={28} accentColor={color.uiBluePrimary} />
        </View>
      </ZNKTouchableWrapper>
    );
  };
  return (
    <View style={styles.card}>
      {place ? (
        // A browser measures only what it was to measure from the start, hence the key.
        <View key="details" onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          <NearbyPlaceDetails place={place} onOpen={onOpen} />
        </View>
      ) : (
        <View style={[styles.waiting, { height }]}>
          <ZNKLoadingIndicator />
        </View>
      )}
      <View style={styles.pager}>
        {drawStep(-1)}
        {totalItems === 0 ? (
          <ZNKLoadingIndicator />
        ) : (
          <ZNKText variant="ui-small" style={styles.position}>
            <ZNKText variant="ui-small" style={styles.number}>{`${index + 1} `}</ZNKText>
            {getText('vacation_landmark_nearby_pagination_of_text')}
            <ZNKText variant="ui-small" style={styles.number}>{` ${totalItems} `}</ZNKText>
            {getText('vacation_landmark_nearby_pagination_places_nearby_text')}
          </ZNKText>
        )}
        {drawStep(1)}
      </View>
    </View>
  );
}

const { border, color, elevation, spacing, typography } = appResources;

const PAGER_HEIGHT = 44;

const styles = StyleSheet.create({
  card: {
    ...elevation.container,
    marginHorizontal: spacing.s,
    borderRadius: border.radius.default,
    overflow: 'hidden',
    backgroundColor: color.uiLightPrimary,
  },
  waiting: { alignItems: 'center', justifyContent: 'center' },
  pager: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    minHeight: PAGER_HEIGHT,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.m,
    backgroundColor: color.uiLightStain,
  },
  position: { flexShrink: 1, textAlign: 'center' },
  number: typography.weightMedium,
});
