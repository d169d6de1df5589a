import { StyleSheet, View } from 'react-native';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { R, ZNKText } from '@/kits/znk';

interface OptionRowProps {
  label?: string;
  isChosen?: boolean;
}

/** One choice in a list, with a check mark on the present one. */
export const OptionRow = ({ label, isChosen = false }: OptionRowProps) => (
  <View style={styles.row}>
    <ZNKText style={[styles.label, isChosen && R.typography.weightMedium]}>{label}</ZNKText>
    {isChosen && <CheckIcon width={24} height={24} accentColor={R.color.uiGreenSecondary} />}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { ...R.typography.uiBaseline, flex: 1, color: R.color.uiDarkPrimary },
});
