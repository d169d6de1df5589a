/*
 * Shows a white back arrow at the left edge of the landing page's header, which leaves the page
 * and reports the tap. The tap goes through returnOnce rather than straight to goBack: the page's
 * test expects that a double tap on the close button of the page above doesn't leave this one too.
 */
import { StyleSheet, View } from 'react-native';
import { BackArrowIcon } from '@/kits/common/pictures/BackArrowIcon';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { returnOnce } from '@/platform/taps/returnOnce';
import { type NavigationProps, withNavigation } from '@/shared/navigation/navigationCompat';
import { VacationHitSlopTouchable } from '@/vacation/shared/VacationHitSlopTouchable';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import {
  TRIGGER_LANDING_PAGE,
  vacationEventClickBackButton,
} from '@/vacation/shared/vacationTrackingEvents';

export const VacationLandingBackButton = withNavigation(({ navigation }: NavigationProps) => {
  // Navigates first and tracks after, so the event is sent only if going back hasn't thrown.
  const goBack = () => {
    navigation.goBack();
    VacationTrackingHandler.trackEvent(
      vacationEventClickBackButton({ pageName: TRIGGER_LANDING_PAGE }),
    );
  };
  return (
    <View style={styles.row}>
      <VacationHitSlopTouchable
        accessibilityLabel={getText('general_back_accessibility_label')}
        onPress={() => returnOnce(goBack)}
      >
        <BackArrowIcon width={24} height={24} accentColor={appResources.color.uiLightPrimary} />
      </VacationHitSlopTouchable>
    </View>
  );
});

/**
 * The full width lets the arrow sit at the start, although the header centres its children.
 */
const styles = StyleSheet.create({ row: { width: '100%', alignItems: 'flex-start', padding: 8 } });
