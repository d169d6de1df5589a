import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface DetailCardProps {
  Icon: ComponentType<PictureProps>;
  title: string;
  rows: { label: string; value?: string }[];
  /** A line below the rows. */
  note?: string;
}

/** Somebody's details, a line each. */
export const DetailCard = ({ Icon, title, rows, note }: DetailCardProps) => (
  <View style={styles.card}>
    <View style={styles.heading}>
      <Icon width={16} height={16} accentColor={color.uiBluePrimary} />
      <ZNKText variant="title-3" style={styles.title}>
        {title}
      </ZNKText>
    </View>
    {rows.map(({ label, value }) => (
      <View key={label} style={styles.row}>
        <ZNKText variant="ui-tiny" style={styles.label}>
          {label}
        </ZNKText>
        <ZNKText variant="ui-tiny" ink="secondary" style={styles.value}>
          {value}
        </ZNKText>
      </View>
    ))}
    {note ? (
      <ZNKText variant="ui-tiny" ink="secondary" style={styles.note}>
        {note}
      </ZNKText>
    ) : null}
  </View>
);

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  card: {
    marginTop: spacing.m,
    padding: spacing.s,
    borderWidth: border.width.thick,
    borderColor: color.uiLightNeutral,
    borderRadius: border.radius.default,
  },
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, marginLeft: spacing.xs },
  row: { flexDirection: 'row', marginTop: spacing.xs },
  /** Shrunk beside a long value, a short label would stand in letters one below the other. */
  label: { maxWidth: '60%', marginRight: spacing.m },
  value: { flex: 1, textAlign: 'right' },
  note: { marginTop: spacing.xs },
});
