import { StyleSheet } from 'react-native';
import { ZNKHtmlText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

/** What the insurer has written about a benefit. */
export const BenefitHtml = ({ children }: { children?: string }) =>
  children ? <ZNKHtmlText htmlText={children} addLineBreaks={false} style={styles.text} /> : null;

const { color, typography } = appResources;

const styles = StyleSheet.create({
  text: { ...typography.uiTiny, lineHeight: 20, color: color.uiDarkSecondary },
});
