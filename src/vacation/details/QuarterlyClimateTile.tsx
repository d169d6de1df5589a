/*
 * Draws a span of months with its high and its low temperature. The months are turned into short
 * names for the band on top, and compared with the current month to choose the colours of that
 * band.
 */
import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { dateUtils } from '@/shared/dates/dateUtils';
import { roundTemperature } from '@/vacation/weather/weatherUtils';

interface QuarterlyClimateTileProps {
  /** Counted from 0. */
  startMonth: number;
  /**
   * Counted from 0 as well, and part of the span: 0 and 2 are January to March. It must not be
   * less than startMonth, since no month could then lie between the two.
   */
  endMonth: number;
  highTemperature: number;
  lowTemperature: number;
}

/**
 * Read once while the module loads and shared by all tiles, so a test that sets the clock has to
 * do it before the import.
 */
const currentMonth = new Date().getMonth();

/**
 * Year and day do not show. The first exists in every month, whereas a 31st would roll over into
 * the next one after a short month.
 */
const getMonthName = (month: number) => dateUtils.formatDate(new Date(2000, month, 1), 'MMM');

/** "JAN - MAR", and how warm it is then. The quarter that it is now stands out. */
export function QuarterlyClimateTile({
  startMonth,
  endMonth,
  highTemperature,
  lowTemperature,
}: QuarterlyClimateTileProps) {
  // In February, which is 1, the tile from 0 to 2 is active and the one from 3 to 5 is not.
  const isActive = startMonth <= currentMonth && currentMonth <= endMonth;
  return (
    <View style={styles.card}>
      <View style={[styles.band, isActive && styles.activeBand]}>
        <ZNKText variant="ui-tiny" ink={isActive ? 'white' : 'primary'} style={styles.months}>
          {`${getMonthName(startMonth)} - ${getMonthName(endMonth)}`.toUpperCase()}
        </ZNKText>
      </View>
      <View style={styles.temperatures}>
        <ZNKText style={styles.temperature}>{`${roundTemperature(highTemperature)}°`}</ZNKText>
        <ZNKText ink="secondary" style={styles.temperature}>
          {`${roundTemperature(lowTemperature)}°`}
        </ZNKText>
      </View>
    </View>
  );
}

const { border, color, elevation, spacing, typography } = appResources;
const styles = StyleSheet.create({
  card: {
    ...elevation.container,
    flex: 1,
    borderWidth: border.width.thick,
    borderColor: color.borderSubtle,
    borderRadius: border.radius.default,
    overflow: 'hidden',
    backgroundColor: color.uiLightPrimary,
  },
  band: {
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.xxs,
    backgroundColor: color.uiLightNeutral,
  },
  activeBand: { backgroundColor: color.uiBluePrimary },
  months: { ...typography.weightMedium, textAlign: 'center' },
  temperatures: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing.xs,
    padding: spacing.s,
  },
  temperature: typography.title1,
});
