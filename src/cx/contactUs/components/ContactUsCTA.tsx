import { StyleSheet, View } from 'react-native';
import { R, ZNKButton, ZNKText } from '@/kits/znk';

interface ContactUsCTAProps {
  title?: string;
  buttonText?: string;
  onPress: () => void;
}

export function ContactUsCTA({ title, buttonText, onPress }: ContactUsCTAProps) {
  return (
    <View style={styles.block}>
      <ZNKText variant="title-2" ink="secondary" style={styles.title}>
        {title}
      </ZNKText>
      <ZNKButton text={buttonText} onPress={() => onPress()} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: R.spacing.m, gap: R.spacing.s },
  title: { textAlign: 'center' },
});
