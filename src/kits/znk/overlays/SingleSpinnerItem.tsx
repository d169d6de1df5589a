import { memo } from 'react';
import { View } from 'react-native';
import { ZNKText } from '../controls/ZNKText';
import { R } from '../theme/R';

interface SingleSpinnerItemProps {
  itemHeight: number;
  label: string;
  isSelected: boolean;
}

export const SingleSpinnerItem = memo(function SingleSpinnerItem({
  itemHeight,
  label,
  isSelected,
}: SingleSpinnerItemProps) {
  return (
    <View style={{ height: itemHeight, justifyContent: 'center' }}>
      <ZNKText
        ink={isSelected ? 'primary-interactive' : 'secondary'}
        style={{ opacity: isSelected ? 1 : R.opacity.translucent() }}
      >
        {label}
      </ZNKText>
    </View>
  );
});
