/*
 * Shows an info icon beside a text, or nothing at all when the text is missing or empty, so a
 * caller can pass an optional text without checking it.
 */
import { StyleSheet, View } from 'react-native';
import { InfoIcon } from '@/kits/common/pictures/InfoIcon';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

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

/**
 * The text takes the width that the icon leaves, and wraps there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: appResources.spacing.s },
  text: { flex: 1 },
});
