/*
 * Chooses between the list of trips and a prompt to log in. The login state comes through the
 * withLoginState wrapper, so a change of it swaps one branch for the other, and the list is
 * mounted for a logged-in user alone. The tracking goes to the list and not to the prompt.
 */
import { StyleSheet } from 'react-native';

import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { nativeNavigation } from '@/platform/nativeNavigation';
import { withLoginState } from '@/shared/screens/withLoginState';
import type { InsuranceLandingTracking } from './InsuranceLandingTracking';
import { LoginIcon } from './LoginIcon';
import { TripFrame } from './TripFrame';
import { PADDING_HORIZONTAL } from './tripCardSize';
import { UpcomingList } from './UpcomingList';

interface UpcomingTripSectionProps {
  isLoggedIn: boolean;
  tracking: InsuranceLandingTracking;
}

/** The trips of whoever is logged in; a guest is asked to log in. */
export const UpcomingTripSection = withLoginState()(
  ({ isLoggedIn, tracking }: UpcomingTripSectionProps) =>
    isLoggedIn ? <UpcomingList tracking={tracking} /> : <UpcomingTripLoginPrompt />,
);

const UpcomingTripLoginPrompt = () => (
  <TripFrame
    icon={<LoginIcon accentColor={appResources.color.uiDarkSecondary} />}
    action={getText('ins_upcoming_trip_login_subtitle_text')}
    onPress={() => nativeNavigation.navigateToLogin()}
    style={styles.prompt}
  >
    <ZNKText variant="ui-tiny">{getText('ins_upcoming_trip_login_title_text')}</ZNKText>
  </TripFrame>
);

/**
 * A lone frame has no row around it, so it takes the whole side padding itself, where a card has
 * half a gap.
 */
const styles = StyleSheet.create({ prompt: { marginHorizontal: PADDING_HORIZONTAL } });
