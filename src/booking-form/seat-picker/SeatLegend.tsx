import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { DoneIcon } from '@/kits/common/pictures/DoneIcon';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

const { color, spacing, typography } = appResources;

/** What the colours of the chart mean. */
export const SeatLegend = () => (
  <View style={styles.row}>
    <Entry
      mark={<DoneIcon width={15} height={15} accentColor={color.uiBluePrimary} />}
      text={getText('event_seat_picker_legend_selected')}
    />
    <Entry
      mark={<View style={[styles.dot, { backgroundColor: color.uiBluePrimary }]} />}
      text={getText('event_seat_picker_legend_available')}
    />
    <Entry
      mark={<View style={[styles.dot, { backgroundColor: color.uiLightSecondary }]} />}
      text={getText('event_seat_picker_legend_unavailable')}
    />
  </View>
);

const Entry = ({ mark, text }: { mark: ReactElement; text: string }) => (
  <View style={styles.entry}>
    <View>{mark}</View>
    <ZNKText numberOfLines={1} style={styles.text}>
      {text}
    </ZNKText>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.m,
    height: 44,
    paddingHorizontal: spacing.xs,
    backgroundColor: color.uiLightPrimary,
  },
  entry: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  dot: { width: 12, height: 12, borderRadius: 6 },
  text: {
    ...typography.uiTiny,
    flexShrink: 1,
    marginLeft: spacing.xxs,
    color: color.uiDarkPrimary,
  },
});
