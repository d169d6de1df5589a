import { StyleSheet, Text, View } from 'react-native';
import { R } from '@/kits/znk';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';

interface RatingLabelProps extends NodeProps<'container' | 'label' | 'rating'> {
  label?: string;
  rating?: string;
}

const RatingLabel = ({ label, rating, style }: RatingLabelProps) => (
  <View style={style.container}>
    <Text style={styles.text}>
      <Text style={style.label}>{label}</Text>
      <Text style={style.rating}> {rating}</Text>
    </Text>
  </View>
);

const styles = StyleSheet.create({ text: { fontSize: 10 } });

const defaultStyles = StyleSheet.create({
  container: {},
  label: { color: R.color.textSecondary },
  rating: { color: R.color.uiGreenPrimary },
});

export default withStyleProvider({ defaultStyles })(RatingLabel);
