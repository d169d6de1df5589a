import { StyleSheet, View } from 'react-native';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { isiOS } from '@/platform/operatingSystem';

interface ContactUsLinkEntryPointProps {
  title?: string;
  linkText?: string;
  onPress: () => void;
}

/** A line of text that ends in a link to customer service. */
export function ContactUsLinkEntryPoint({
  title,
  linkText,
  onPress,
}: ContactUsLinkEntryPointProps) {
  return (
    <View style={styles.line}>
      <ZNKText>{title}</ZNKText>
      <ZNKTouchableWrapper accessible={!isiOS()} accessibilityRole="link" onPress={() => onPress()}>
        <ZNKText ink="primary-interactive">{linkText}</ZNKText>
      </ZNKTouchableWrapper>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: appResources.spacing.xxs,
  },
});
