import { StyleSheet, View } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { KZDotLoader } from '@/kits/kz';

interface ChatCardEndProps {
  isLoading: boolean;
  iconColor: string;
  /** Of the card in its list. */
  index: number;
}

/** Ends a card that begins something: an arrow, or dots while it does. */
export function ChatCardEnd({ isLoading, iconColor, index }: ChatCardEndProps) {
  return (
    <View style={styles.end}>
      {isLoading ? (
        <KZDotLoader testID={`icon-loading-${index}`} />
      ) : (
        <ChevronRightIcon width={16} height={16} accentColor={iconColor} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  /** As wide as the dots, so that the texts beside it keep their place. */
  end: { minWidth: 42, marginLeft: 'auto', alignSelf: 'center', alignItems: 'flex-end' },
});
