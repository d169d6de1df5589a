import { StyleSheet, View } from 'react-native';
import { InfoIcon } from '@/kits/common/pictures/InfoIcon';
import { R, ZNKText } from '@/kits/znk';

interface FormNoteProps {
  text?: string;
  iconColor: string;
}

/** Says below a search who can be insured. */
export const FormNote = ({ text, iconColor }: FormNoteProps) =>
  text ? (
    <View style={styles.row}>
      <InfoIcon width={24} height={24} accentColor={iconColor} />
      <ZNKText variant="ui-small" ink="secondary" style={styles.text}>
        {text}
      </ZNKText>
    </View>
  ) : null;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: R.spacing.s },
  text: { flex: 1 },
});
