/*
 * Draws up to five countries by lot and spins a strip of their cards behind a window one card
 * high. The phase goes from ready to spinning to done, and decides what both buttons say and do.
 * The index of the winner is chosen when a spin starts, and the animated position only brings its
 * card into view. From done, the user either opens the winner's page or spins again with a new
 * draw.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { ZNKButton } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { untilOpened } from '@/platform/taps/openOnce';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { type NavigationProps, withNavigation } from '@/shared/navigation/navigationCompat';
import { createDestinationNavigationObject } from '@/vacation/root/vacationNavigation';
import type { VacationLandingCountry } from './fetchLandingContent';
import { CARD_HEIGHT, CARD_WIDTH, RandomizerCard } from './RandomizerCard';
import { spin } from './spin';

export interface DestinationRandomizerProps {
  countries: VacationLandingCountry[];
  onDismiss: () => void;
}

const PICKED = 5;

/**
 * Every country gets one lot before the sort, so the order is consistent while sorting and no
 * country is drawn twice. With fewer than five countries all of them are returned, only shuffled.
 */
function pick(countries: VacationLandingCountry[]): VacationLandingCountry[] {
  const drawn = countries.map((country) => ({ country, lot: Math.random() }));
  drawn.sort((one, other) => one.lot - other.lot);
  return drawn.slice(0, PICKED).map(({ country }) => country);
}

/** Lets chance choose a place: its card comes to rest in the window. */
function Randomizer({
  countries,
  onDismiss,
  navigation,
}: DestinationRandomizerProps & NavigationProps) {
  // Drawn once on mounting, since a new draw on each render would swap the cards during a spin.
  // The list must not be empty, because the first render already reads the name of the selected
  // card.
  const [picked, setPicked] = useState(() => pick(countries));
  const [position] = useState(() => new Animated.Value(0));
  const [selectedIndex, setSelectedIndex] = useState(0);
  const [phase, setPhase] = useState<'ready' | 'spinning' | 'done'>('ready');
  // The tray can be closed during a spin, and the animation must not outlive it.
  useEffect(() => () => position.stopAnimation(), [position]);

  const isSpinning = phase === 'spinning';
  const isDone = phase === 'done';
  const selected = picked[selectedIndex];

  const start = () => {
    if (isSpinning) return;
    // Gives 0 to length - 1: with 5 cards, a random 0.62 becomes 3.1 and so index 3.
    const next = Math.floor(Math.random() * picked.length);
    setPhase('spinning');
    // The winner is known before the strip stops, which is why the window has no accessibility
    // label while it spins.
    setSelectedIndex(next);
    spin(position, picked.length, next, () => setPhase('done'));
  };
  const startAnew = () => {
    // The start below still sees the old draw, but needs only its length, which is the same for
    // the same countries.
    setPicked(pick(countries));
    start();
  };
  // "Cancel" comes where "Try Again" was, and a second tap would meet it.
  const pressSecond = useOneAtATime(async () => {
    if (!isDone) {
      onDismiss();
      return;
    }
    startAnew();
    // Holds back further taps for a while after the label has changed to "Cancel".
    await untilOpened();
  });
  const go = () => {
    const { geoId, name, countryName } = selected;
    // The page's own params are spread first below, so that countryName is added to them.
    const { params, ...page } = createDestinationNavigationObject({ id: geoId, title: name });
    onDismiss();
    navigation.navigate({ ...page, params: { ...params, countryName } });
  };

  // One unit of position is one card: 2 moves the strip up by 480 and shows the third card. With 5
  // cards, position 5 shows the copy of the first and looks just like 0.
  const translateY = Animated.multiply(position, -CARD_HEIGHT);
  return (
    <View style={styles.place}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={isSpinning ? undefined : selected.name}
        accessibilityLiveRegion="polite"
        style={styles.window}
      >
        <Animated.View style={{ transform: [{ translateY }] }}>
          {[...picked, picked[0]].map((country, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the first card is also the last
            <RandomizerCard key={index} country={country} />
          ))}
        </Animated.View>
      </View>
      <View style={styles.buttons}>
        {/* Stays while it can't be seen, so that the keyboard's focus isn't lost. */}
        <ZNKButton
          buttonStyle={appResources.style.buttonPrimary}
          text={getText(
            isDone ? 'travel_guides_randomizer_go_to_destination' : 'travel_guides_randomizer_spin',
          )}
          onPress={isDone ? go : start}
          style={isSpinning && styles.invisible}
        />
        <ZNKButton
          buttonStyle={appResources.style.buttonSecondary}
          text={getText(
            isDone ? 'travel_guides_randomizer_try_again' : 'travel_guides_randomizer_cancel',
          )}
          onPress={pressSecond}
        />
      </View>
    </View>
  );
}

export const DestinationRandomizer = withNavigation(Randomizer);

const { spacing } = appResources;

const styles = StyleSheet.create({
  place: { alignItems: 'center', paddingHorizontal: spacing.m },
  window: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    marginVertical: spacing.s,
    borderRadius: 8,
    overflow: 'hidden',
  },
  buttons: {
    alignSelf: 'stretch',
    gap: spacing.xs,
    marginBottom: ZNKUtil.getBottomInsetHeight() || spacing.m,
  },
  invisible: { opacity: 0 },
});
