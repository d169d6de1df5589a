import { memo } from 'react';
import { Pressable } from 'react-native';
import { ZNKText } from '../controls/ZNKText';
import { R } from '../theme/R';

interface SingleSpinnerItemProps {
  index: number;
  itemHeight: number;
  label: string;
  isSelected: boolean;
  onPress: (index: number) => void;
}

export const SingleSpinnerItem = memo(function SingleSpinnerItem({
  index,
  itemHeight,
  label,
  isSelected,
  onPress,
}: SingleSpinnerItemProps) {
  return (
    <Pressable
      // A screen reader turns the wheel as a whole.
      accessible={false}
      tabIndex={-1}
      onPress={() => onPress(index)}
      style={{ height: itemHeight, alignItems: 'center', justifyContent: 'center' }}
    >
      <ZNKText
        ink={isSelected ? 'primary-interactive' : 'secondary'}
        style={{ opacity: isSelected ? 1 : R.opacity.translucent() }}
      >
        {label}
      </ZNKText>
    </Pressable>
  );
});
