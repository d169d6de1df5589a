import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInitialProperties } from '@/platform/InitialPropertiesProvider';
import { isWeb } from '@/platform/operatingSystem';
import { BookmarkButton } from '@/saved-items/BookmarkButton';
import {
  BOOKMARK_STATUS_SUCCESS,
  FC_BOOKMARK,
  FC_BOOKMARK_SUPPORTED_PRODUCTS,
  NAVIGATION_PARAMS_BOOKMARK_INVENTORY_CATEGORY,
} from '@/saved-items/bookmarkConstants';
import type { CoachmarkTooltipHandle } from '@/shared/coachmark/CoachmarkTooltip';
import { ConnectedCoachmarkTooltip } from '@/shared/coachmark/ConnectedCoachmarkTooltip';
import { ContextualMenuButton } from '@/shared/contextualMenu/ContextualMenuButton';
import { useFeatureFlag } from '@/shared/featureControl/useFeatureFlag';
import {
  type NavigationFocusProps,
  withNavigationFocus,
} from '@/shared/navigation/navigationCompat';
import type { CompatNavigation } from '@/shared/navigation/types';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import { FC_BOOKMARK_VACATION, VACATION_PRODUCT_NAME } from '@/vacation/shared/vacationConstants';
import {
  vacationEventBookmarkPage,
  vacationEventClickEllipsisButton,
  vacationEventRemovePageBookmark,
} from '@/vacation/shared/vacationTrackingEvents';
import { useQueuedCoachmark } from './coachmarkQueue';
import { getHeaderFields } from './getHeaderFields';
import { VacationBookmarkTooltip } from './VacationBookmarkTooltip';

interface ButtonsProps {
  navigation: CompatNavigation;
}

/** The right side of a page's header: saves the page's place, where that is offered, and opens the menu. */
export function VacationBookmarkHeaderButtons({ navigation }: ButtonsProps) {
  const { currency } = useInitialProperties<{ currency: string }>();
  const canSave = useCanSave(navigation);
  const track = VacationTrackingHandler.trackEvent;
  return (
    <View style={styles.row}>
      {canSave && (
        <>
          <BookmarkButton
            productName={VACATION_PRODUCT_NAME}
            currency={currency}
            onBookmarkResult={({ status, bookmarkId }) => {
              if (status !== BOOKMARK_STATUS_SUCCESS) return;
              track(vacationEventBookmarkPage({ ...getHeaderFields(navigation), bookmarkId }));
            }}
            onBookmarkRemoved={({ bookmarkId }) =>
              track(vacationEventRemovePageBookmark({ ...getHeaderFields(navigation), bookmarkId }))
            }
          />
          <BookmarkHint />
        </>
      )}
      <ContextualMenuButton
        navigation={navigation}
        onOpen={() => track(vacationEventClickEllipsisButton(getHeaderFields(navigation)))}
      />
    </View>
  );
}

/** Whether places of this page's kind can be saved. Browsers have no saved items. */
function useCanSave(navigation: CompatNavigation): boolean {
  const feature = useFeatureFlag(FC_BOOKMARK);
  const kind =
    FC_BOOKMARK_VACATION[
      navigation.getParam<string>(NAVIGATION_PARAMS_BOOKMARK_INVENTORY_CATEGORY)
    ];
  if (isWeb() || !feature?.enabled || !kind) return false;
  const supported = feature.properties?.[FC_BOOKMARK_SUPPORTED_PRODUCTS];
  return (Array.isArray(supported) || typeof supported === 'string') && supported.includes(kind);
}

const TOOLTIP_KEY_BOOKMARK = 'Vacation/3.3/Tooltip_Bookmark';
const TOOLTIP_DELAY = 4000;

/** Tells of the button beside it when the page has stood for a while. */
const BookmarkHint = withNavigationFocus(({ isFocused }: NavigationFocusProps) => {
  const tooltip = useRef<CoachmarkTooltipHandle>(null);
  const [isDue, setIsDue] = useState(false);
  useQueuedCoachmark({
    coachmarkKey: TOOLTIP_KEY_BOOKMARK,
    isWanted: isDue && isFocused,
    show: () => tooltip.current?.showTooltip(),
  });
  // It never stands over another page.
  if (!isFocused) return null;
  return (
    <ConnectedCoachmarkTooltip
      tooltipKey={TOOLTIP_KEY_BOOKMARK}
      component={VacationBookmarkTooltip}
      forwardedRef={tooltip}
      timeout={TOOLTIP_DELAY}
      onTimeout={() => setIsDue(true)}
    />
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
