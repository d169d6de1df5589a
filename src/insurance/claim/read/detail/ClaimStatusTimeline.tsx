import { StyleSheet, View } from 'react-native';
import type { ClaimStatusEntry } from '@/insurance/claim/read/claimRecords';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';

/** The steps of a claim, the latest one first and marked. */
export const ClaimStatusTimeline = ({ entries }: { entries: ClaimStatusEntry[] }) =>
  entries.map((entry, index) => {
    const { status, description, time } = entry;
    const isLatest = index === 0;
    return (
      <View key={flatListKeyExtractor(entry, index)} style={styles.row}>
        {index < entries.length - 1 && <View testID="connector" style={styles.connector} />}
        <View style={[styles.dot, isLatest && styles.latestDot]} />
        <View style={styles.texts}>
          <ZNKText variant="title-3" style={[styles.status, isLatest && styles.latestStatus]}>
            {status}
          </ZNKText>
          {description ? (
            <ZNKText variant="ui-tiny" style={styles.description}>
              {description}
            </ZNKText>
          ) : null}
          <ZNKText variant="ui-tiny" ink="secondary">
            {time}
          </ZNKText>
        </View>
      </View>
    );
  });

const { color, spacing } = appResources;

const DOT_SIZE = 16;
const LINE_WIDTH = 2;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.s, paddingBottom: 32 },
  /** Leads from the middle of a dot to the next one. */
  connector: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: (DOT_SIZE - LINE_WIDTH) / 2,
    width: LINE_WIDTH,
    backgroundColor: color.uiLightSecondary,
  },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
    backgroundColor: color.uiLightSecondary,
  },
  latestDot: { backgroundColor: color.brandKarvelBlue },
  texts: { flex: 1 },
  status: { marginBottom: spacing.xs, color: color.uiDarkPrimary },
  latestStatus: { color: color.uiBlueDark },
  description: { marginBottom: spacing.xxs, color: color.uiDarkPrimary },
});
