import { StyleSheet, View } from 'react-native';
import { R } from '../theme/R';
import { ZNKText } from './ZNKText';

/** How many characters a text may have. Of a pair only the upper end is ever exceeded. */
export type CharacterRestriction = number | { min: number; max: number };

export const isOverLimit = (count: number, limit: CharacterRestriction) =>
  count > (typeof limit === 'number' ? limit : limit.max);

interface CharacterCounterProps {
  count: number;
  limit: CharacterRestriction;
  isDisabled: boolean;
}

export function CharacterCounter({ count, limit, isDisabled }: CharacterCounterProps) {
  const limitText = typeof limit === 'number' ? limit : `${limit.min}-${limit.max}`;
  const restingInk = isDisabled ? 'muted' : 'secondary';
  return (
    <View style={styles.box}>
      <ZNKText
        variant="ui-tiny"
        ink={isOverLimit(count, limit) ? 'alert' : restingInk}
        style={styles.text}
      >
        {`${count} / ${limitText}`}
      </ZNKText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingLeft: R.spacing.xxs, paddingBottom: R.spacing.xs },
  text: { textAlign: 'right' },
});
