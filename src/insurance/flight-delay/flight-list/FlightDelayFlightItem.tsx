import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getScaledImageSize } from '@/insurance/shared/useScaledImageSize';
import { ZNKCardView, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { dateUtils } from '@/shared/dates/dateUtils';
import { type HourMinute, yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';
import { CdnImage } from '@/shared/images/CdnImage';
import type { FlightStatusItem } from './flightStatus';

interface FlightDelayFlightItemProps {
  item: FlightStatusItem;
  onFlightClick: (flight: FlightStatusItem) => void;
}

/** One flight that can be insured. */
export const FlightDelayFlightItem = memo(function FlightDelayFlightItem({
  item,
  onFlightClick,
}: FlightDelayFlightItemProps) {
  const logoSize = useLogoSize(item.airlineLogo);
  const departureDay = yearMonthDayToDate(item.departureDate);
  const arrivalDay = yearMonthDayToDate(item.arrivalDate);
  const daysLater =
    departureDay && arrivalDay ? dateUtils.differenceInCalendarDays(arrivalDay, departureDay) : 0;
  const arrival = toClock(item.arrivalTime);
  return (
    <ZNKCardView style={styles.card}>
      <ZNKTouchableWrapper
        smartKey="ins_flight_delay_list_item_button"
        onPress={() => onFlightClick(item)}
      >
        <View style={styles.content}>
          <View style={styles.title}>
            <ZNKText variant="ui-small" style={styles.name}>
              {[item.airlineName, item.flightCode].filter(Boolean).join(' ')}
            </ZNKText>
            {item.airlineLogo ? (
              <CdnImage source={{ uri: item.airlineLogo }} resizeMode="contain" style={logoSize} />
            ) : null}
          </View>
          <View style={styles.ends}>
            <FlightEnd
              label="ins_flight_delay_list_empty_estimated_departure"
              time={toClock(item.departureTime)}
              airport={item.departureAirport}
            />
            <FlightEnd
              label="ins_flight_delay_list_empty_estimated_arrival"
              time={item.arrivalTime && daysLater > 0 ? `${arrival} (+${daysLater})` : arrival}
              airport={item.arrivalAirport}
            />
          </View>
          <ZNKText variant="ui-small" ink="secondary">
            {item.flightDuration}
          </ZNKText>
        </View>
      </ZNKTouchableWrapper>
    </ZNKCardView>
  );
});

interface FlightEndProps {
  label: TextKey;
  time: string;
  airport: string;
}

const FlightEnd = ({ label, time, airport }: FlightEndProps) => (
  <View style={styles.end}>
    <ZNKText variant="ui-tiny" ink="secondary">
      {getText(label)}
    </ZNKText>
    <View style={styles.place}>
      <ZNKText variant="title-2">{time}</ZNKText>
      <View style={styles.chip}>
        <ZNKText variant="ui-tiny">{airport}</ZNKText>
      </View>
    </View>
  </View>
);

const toClock = (time?: HourMinute) =>
  time ? [time.hour, time.minute].map((number) => `${number}`.padStart(2, '0')).join(':') : '-';

const LOGO_WIDTH = 35;
const UPRIGHT_LOGO_HEIGHT = 25;

/** A wide logo has a fixed width, any other a fixed height. */
function useLogoSize(url?: string) {
  const [size, setSize] = useState<{ width: number; height?: number }>({ width: LOGO_WIDTH });
  useEffect(() => {
    if (!url) return;
    let isCurrent = true;
    getScaledImageSize({ url, width: LOGO_WIDTH }, (width, height) => {
      if (!isCurrent) return;
      const scale = width > height ? 1 : UPRIGHT_LOGO_HEIGHT / height;
      setSize({ width: width * scale, height: height * scale });
    });
    return () => {
      isCurrent = false;
    };
  }, [url]);
  return size;
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  card: { marginHorizontal: spacing.s, marginBottom: spacing.s },
  content: { padding: spacing.s, gap: spacing.s },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: 25 },
  name: { flex: 1, lineHeight: 24 },
  ends: { flexDirection: 'row' },
  end: { width: '50%', paddingRight: spacing.xs },
  place: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: spacing.xs },
  chip: {
    paddingHorizontal: spacing.xs,
    borderRadius: appResources.border.radius.default,
    backgroundColor: color.uiLightNeutral,
  },
});
