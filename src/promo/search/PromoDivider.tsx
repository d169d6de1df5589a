import { View } from 'react-native';
import { KZDivider } from '@/kits/kz';
import { appResources } from '@/kits/znk/theme/appResources';

const { spacing } = appResources;

interface PromoDividerProps {
  marginHorizontal?: number;
  marginVertical?: number;
}

export const PromoDivider = ({
  marginHorizontal = spacing.m,
  marginVertical = spacing.m,
}: PromoDividerProps) => (
  <View style={{ marginHorizontal, marginVertical }}>
    <KZDivider type="SUBTLE" />
  </View>
);
