import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface LabelValueListProps {
  rows: { key: string; value?: string }[];
}

/** Labels with their values, as the booking form lists the details of a person. */
export const LabelValueList = ({ rows }: LabelValueListProps) => (
  <View>
    {rows.map(({ key, value }) => (
      <View key={key} style={styles.row}>
        <ZNKText style={styles.label}>{key}</ZNKText>
        <ZNKText style={styles.value}>{value}</ZNKText>
      </View>
    ))}
  </View>
);

const text = { ...appResources.typography.uiSmall, color: appResources.color.uiDarkSecondary };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 6 },
  label: { ...text, flex: 1 },
  value: { ...text, flex: 1, textAlign: 'right' },
});
