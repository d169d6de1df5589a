/*
 * Draws the legend of one month as a strip of badges, each with a marker or a ready-made element
 * beside its definition. The entries are not passed in: the list reads them from the shared legend
 * configuration by year and month. A month without entries takes no room at all.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { BadgeStrip } from '@/kits/common/calendar/BadgeStrip';
import type { Month } from '@/kits/common/calendar/monthDays';
import { KZText } from '../components/KZText';
import { createThemedStyles } from '../theme/createThemedStyles';
import { isBottomItemType, useBottomItemIcon } from './bottomItems';
import { type LegendEntry, useLegendConfigWithYearMonth } from './calendarContexts';

export const LegendBadge = memo(function LegendBadge({ legendType, definition }: LegendEntry) {
  const marker = useBottomItemIcon(legendType);
  const styles = useStyles();
  // A string has to name a known marker, because React Native does not allow bare text inside a
  // View. The check stands after both hooks, so that they run in the same order at each render.
  if (typeof legendType === 'string' && !isBottomItemType(legendType)) return null;
  return (
    <View style={styles.badge}>
      <View style={styles.marker}>{marker ?? legendType}</View>
      <KZText variant="uiSmall" ink="KZStyleTextInkSecondary">
        {definition}
      </KZText>
    </View>
  );
});

interface LegendBadgeListProps extends Month {
  horizontal: boolean;
}

export const LegendBadgeList = memo(function LegendBadgeList({
  horizontal,
  year,
  month,
}: LegendBadgeListProps) {
  // `month` counts from zero while the configuration counts from one, so month 0 reads the entries
  // kept under 1.
  const entries = useLegendConfigWithYearMonth(year, month + 1);
  const styles = useStyles();
  // A month that is not configured yields an empty array and not undefined, so its length can be
  // read directly.
  if (entries.length === 0) return null;
  return (
    <BadgeStrip horizontal={horizontal} style={styles.strip} contentStyle={styles.badges}>
      {entries.map(({ legendType, definition }, index) => (
        <LegendBadge
          // biome-ignore lint/suspicious/noArrayIndexKey: two markers may mean the same
          key={`${index}-${definition}`}
          legendType={legendType}
          definition={definition}
        />
      ))}
    </BadgeStrip>
  );
});

const useStyles = createThemedStyles((tokens, { KZRadius, KZSize }) =>
  StyleSheet.create({
    strip: { backgroundColor: tokens.KZUiCalendarBgcolorPrimary },
    badges: { padding: KZSize.md, gap: KZSize.md },
    badge: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      alignSelf: 'flex-start',
      padding: KZSize.sm,
      borderRadius: KZRadius.md,
      backgroundColor: tokens.KZUiCalendarBgcolorBadgeLegend,
    },
    marker: { marginRight: KZSize.xs },
  }),
);
