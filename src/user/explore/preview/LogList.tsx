import { memo, use } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ZNKLineDivider, ZNKText } from '@/kits/znk';
import { ZNKDateUtil } from '@/kits/znk/support/ZNKDateUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { LogContext, type LogEntry } from '@/user/explore/root/LogProvider';
import { LogTree } from './LogTree';

const { color, spacing } = appResources;

const looks = {
  tracking: { label: 'TRACKING', color: color.uiYellowSecondary },
  fetching: { label: 'FETCHING', color: color.uiGreenPrimary },
  error: { label: 'ERROR', color: color.uiRedPrimary },
};

/** Everything that was noted since the root opened. */
export function LogList() {
  const { logs } = use(LogContext);
  return (
    <FlatList
      data={logs}
      keyExtractor={getKey}
      renderItem={renderEntry}
      ItemSeparatorComponent={Line}
      // Each new entry passes all rows that are drawn.
      windowSize={3}
      style={styles.list}
    />
  );
}

/** Entries never change their places. */
const getKey = (_: LogEntry, index: number) => String(index);

const renderEntry = ({ item }: { item: LogEntry }) => <LogRow entry={item} />;

const Line = () => <ZNKLineDivider type="HORIZONTAL" variant="lightSubtle" />;

const LogRow = memo(function LogRow({ entry }: { entry: LogEntry }) {
  const { datetime, type, componentName, eventName, payload } = entry;
  const { label, color } = looks[type];
  const time = ZNKDateUtil.dateToString(datetime, 'yyyy-MM-dd hh:mm:ss');
  return (
    <View style={styles.row}>
      <ZNKText style={styles.line}>
        <ZNKText style={[styles.line, styles.label, { backgroundColor: color }]}>
          {` ${time} — ${label} `}
        </ZNKText>
        {componentName ? (
          <ZNKText style={[styles.line, { color }]}>{` ${componentName} —`}</ZNKText>
        ) : null}
        {` ${eventName}`}
      </ZNKText>
      <LogTree title="payload: {" object={payload} textStyle={styles.line} />
    </View>
  );
});

const styles = StyleSheet.create({
  list: { maxHeight: '100%' },
  row: { paddingHorizontal: spacing.m, paddingVertical: spacing.xs },
  line: { fontSize: 12 },
  label: { color: color.uiLightPrimary },
});
