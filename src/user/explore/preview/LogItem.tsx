import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface LogItemProps {
  title: string;
  /** Nothing where the value has no text, as a function. */
  content?: string;
  margin?: number;
  textStyle?: StyleProp<TextStyle>;
}

export const LogItem = ({ title, content, margin = 0, textStyle }: LogItemProps) => (
  <ZNKText style={{ marginLeft: margin }}>
    <ZNKText style={textStyle}>{`${title}: `}</ZNKText>
    <ZNKText style={styles.content}>{content}</ZNKText>
  </ZNKText>
);

const styles = StyleSheet.create({
  content: { fontSize: 12, color: appResources.color.uiDarkSecondary },
});
