import { StyleSheet, View } from 'react-native';
import { R } from '@/kits/znk';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';

interface DividerProps extends NodeProps {
  color?: string;
  borderWidth?: number;
}

const Divider = ({ color = R.color.borderDivide, borderWidth = 1, style }: DividerProps) => (
  <View style={[{ borderBottomColor: color, borderBottomWidth: borderWidth }, style.container]} />
);

const defaultStyles = StyleSheet.create({ container: { flex: 1 } });

export default withStyleProvider({ defaultStyles })(Divider);
