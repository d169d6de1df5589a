import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';

const { border, color } = appResources;

interface LineSeparatorProps {
  lineColor?: string;
}

/** A hairline over the whole width. */
export const LineSeparator = ({ lineColor = color.border }: LineSeparatorProps) => (
  <View style={[styles.line, { backgroundColor: lineColor }]} />
);

const styles = StyleSheet.create({ line: { width: '100%', height: border.width.thin } });
