/*
 * Lays the back button, the logo, the search box and a link to the randomizer over the background.
 * A tap on the link sets the one piece of state here, which opens the tray with the countries that
 * the page has passed in. The tray's onDismiss clears it again, and the randomizer calls the same
 * function when it is cancelled or a destination is chosen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { ZNKText, ZNKTouchableWrapper, ZNKTray } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isiOS } from '@/platform/operatingSystem';
import type { VacationLandingCountry } from './fetchLandingContent';
import { LandingBackground } from './LandingBackground';
import { LandingLogo } from './LandingLogo';
import { RandomizerTrayContent } from './RandomizerTrayContent';
import { VacationLandingBackButton } from './VacationLandingBackButton';
import { VacationLandingSearchBox } from './VacationLandingSearchBox';

/**
 * Includes the padding at the top. The landing page subtracts it from the window's height to size
 * the sheet below, so the header must really be this high.
 */
export const HEADER_HEIGHT = 320;

interface VacationLandingHeaderProps {
  /** Those among which chance chooses. */
  countries?: VacationLandingCountry[];
}

/** Asks where to go, and offers to leave that to chance. */
export function VacationLandingHeader({ countries = [] }: VacationLandingHeaderProps) {
  // Becomes true only if there are countries. While they load, or after a failure, the list is
  // empty, a tap sets false again and the tray stays closed; the randomizer can't draw from an
  // empty list.
  const [isRandomizing, setIsRandomizing] = useState(false);
  return (
    <View style={[styles.header, { paddingTop: isiOS() ? ZNKUtil.getStatusBarHeight() : 16 }]}>
      <LandingBackground />
      <VacationLandingBackButton />
      <ZNKTray
        isVisible={isRandomizing}
        title={getText('travel_guides_randomizer_title')}
        withCloseButton
        component={RandomizerTrayContent}
        countries={countries}
        onDismiss={() => setIsRandomizing(false)}
      />
      <View style={styles.middle}>
        <LandingLogo />
        <ZNKText variant="ui-small" ink="white" style={styles.subtitle}>
          {getText('travel_guides_landing_subtitle')}
        </ZNKText>
        <VacationLandingSearchBox
          placeholder={getText('travel_guides_landing_search_placeholder')}
        />
        <ZNKTouchableWrapper
          hitSlop={spacing.xs}
          onPress={() => setIsRandomizing(countries.length > 0)}
        >
          <View style={styles.randomize}>
            <ZNKText variant="ui-small" ink="white" style={styles.randomizeText}>
              {getText('travel_guides_landing_randomize')}
            </ZNKText>
            <ChevronRightIcon width={16} height={16} accentColor={color.uiLightPrimary} />
          </View>
        </ZNKTouchableWrapper>
      </View>
    </View>
  );
}

const { color, spacing } = appResources;

/**
 * The middle takes what the back button leaves of the height, and its padding at the bottom lifts
 * the content clear of the sheet, which overlaps the header's lower edge.
 */
const styles = StyleSheet.create({
  header: { height: HEADER_HEIGHT, alignItems: 'center' },
  middle: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s,
    paddingBottom: spacing.xl,
  },
  subtitle: { paddingHorizontal: spacing.m, textAlign: 'center' },
  randomize: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  randomizeText: { lineHeight: 24 },
});
