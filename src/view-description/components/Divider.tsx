import { StyleSheet, View } from 'react-native';
import { R } from '@/kits/znk';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { readNumber } from './readNumber';

interface DividerProps extends NodeProps {
  color?: string;
  borderWidth?: number | string;
}

const Divider = ({ color = R.color.borderDivide, borderWidth, style }: DividerProps) => (
  <View
    style={[
      { borderBottomColor: color, borderBottomWidth: readNumber(borderWidth) ?? 1 },
      style.container,
    ]}
  />
);

const defaultStyles = StyleSheet.create({ container: { flex: 1 } });

export default withStyleProvider({ defaultStyles })(Divider);
