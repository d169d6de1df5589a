import { StyleSheet } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { getOpeningState, type OpeningHours } from '@/shared/dates/openingHours';

interface OpeningHoursLineProps {
  openingHours?: OpeningHours[];
}

/** "Open Now • 09:00 - 17:00". Where a place's clock isn't known, its hours alone. */
export function OpeningHoursLine({ openingHours = [] }: OpeningHoursLineProps) {
  if (openingHours.length === 0) return null;
  const { isOpen, isAllDay, hours } = getOpeningState(openingHours);
  const shownHours = isAllDay ? getText('vacation_landmark_opening_hour_24_hours') : hours;
  const hasClock = Boolean(openingHours[0].timeZone);
  return (
    <ZNKText variant="ui-tiny" ink="secondary" style={styles.line}>
      {(hasClock || !shownHours) && (
        <ZNKText variant="ui-tiny" ink={isOpen ? 'positive' : 'alert'}>
          {getText(isOpen ? 'vacation_landmark_opening_hour' : 'vacation_landmark_closed_hour')}
        </ZNKText>
      )}
      {hasClock && shownHours && ' • '}
      {shownHours}
    </ZNKText>
  );
}

const styles = StyleSheet.create({ line: { flexShrink: 1 } });
