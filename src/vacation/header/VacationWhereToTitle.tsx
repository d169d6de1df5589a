import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { AppCoachmarkHandle } from '@/shared/coachmark/AppCoachmark';
import { ConnectedCoachmark } from '@/shared/coachmark/ConnectedCoachmark';
import {
  type NavigationFocusProps,
  withNavigationFocus,
} from '@/shared/navigation/navigationCompat';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import { vacationEventClickDestinationPicker } from '@/vacation/shared/vacationTrackingEvents';
import { useQueuedCoachmark } from './coachmarkQueue';
import { getHeaderFields } from './getHeaderFields';
import { VacationDestinationListModal } from './VacationDestinationListModal';

const COACHMARK_KEY_WHERETO = 'Vacation/3.2/Coachmark_Whereto';

interface WhereToTitleProps extends NavigationFocusProps {
  /** The name of the page's place, as a link writes it. */
  title?: string;
}

function WhereToTitle({ navigation, isFocused, title }: WhereToTitleProps) {
  const coachmark = useRef<AppCoachmarkHandle>(null);
  const [isPicking, setIsPicking] = useState(false);
  const { width } = useWindowDimensions();
  useQueuedCoachmark({
    coachmarkKey: COACHMARK_KEY_WHERETO,
    isWanted: isFocused,
    show: () => coachmark.current?.show(),
  });

  const pick = () => {
    VacationTrackingHandler.trackEvent(
      vacationEventClickDestinationPicker(getHeaderFields(navigation)),
    );
    setIsPicking(true);
  };
  return (
    <>
      <ConnectedCoachmark
        coachmarkRef={coachmark}
        coachmarkKey={COACHMARK_KEY_WHERETO}
        message={getText('vacation_coachmark_whereto')}
      >
        <ZNKTouchableWrapper hitSlop={10} onPress={pick}>
          <View style={styles.pill}>
            <ZNKText
              variant="ui-small"
              numberOfLines={1}
              style={{ maxWidth: Math.min(125, width - BUTTONS_ROOM) }}
            >
              {title ? readTitle(title) : getText('vacation_navigation_title_whereto')}
            </ZNKText>
            <ChevronDownIcon width={16} height={16} accentColor={color.brandKarvelBlue} />
          </View>
        </ZNKTouchableWrapper>
      </ConnectedCoachmark>
      <VacationDestinationListModal
        navigation={navigation}
        isVisible={isPicking}
        onClose={() => setIsPicking(false)}
      />
    </>
  );
}

/** Says which place a page shows, and leads to any other. */
export const VacationWhereToTitle = withNavigationFocus(WhereToTitle);

/** "SOUTH%20JAKARTA" is South Jakarta. */
function readTitle(title: string): string {
  let name = title.toLowerCase();
  try {
    name = decodeURI(name);
  } catch {
    // Some write a "%" that escapes nothing.
  }
  return name.replace(/(^|\s)\S/gu, (letter) => letter.toUpperCase());
}

const { color, spacing } = appResources;

/** What the text in the middle leaves to the buttons at the right, to as much at the left, and to its own frame. */
const BUTTONS_ROOM = 236;

const styles = StyleSheet.create({
  pill: {
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: spacing.xxs,
    paddingHorizontal: spacing.s,
    borderRadius: 14,
    backgroundColor: color.uiLightPrimary,
  },
});
