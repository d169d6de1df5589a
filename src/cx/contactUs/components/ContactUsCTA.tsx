import { StyleSheet, View } from 'react-native';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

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
  block: { padding: appResources.spacing.m, gap: appResources.spacing.s },
  title: { textAlign: 'center' },
});
