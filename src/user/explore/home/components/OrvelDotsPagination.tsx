import { StyleSheet, View } from 'react-native';
import { ChevronLeftIcon } from '@/kits/common/pictures/ChevronLeftIcon';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

interface OrvelDotsPaginationProps {
  index?: number;
  dots?: number;
  onLeftChevronClick: () => void;
  onRightChevronClick: () => void;
  onChangeIndex: (index: number) => void;
}

/** A dot for each page between two chevrons. Its owner moves the index. */
export const OrvelDotsPagination = ({
  index = 0,
  dots = 3,
  onLeftChevronClick,
  onRightChevronClick,
  onChangeIndex,
}: OrvelDotsPaginationProps) => (
  <View style={styles.row}>
    <ZNKTouchableWrapper
      accessibilityLabel={getText('general_button_previous')}
      disabled={index === 0}
      onPress={onLeftChevronClick}
    >
      <View style={styles.left}>
        <ChevronLeftIcon accentColor={uiLightSecondary} />
      </View>
    </ZNKTouchableWrapper>
    {Array.from({ length: dots }, (_, place) => (
      <ZNKTouchableWrapper
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place in the row
        key={place}
        accessibilityLabel={`${place + 1} / ${dots}`}
        accessibilityState={{ selected: place === index }}
        onPress={() => onChangeIndex(place)}
      >
        <View style={[styles.dot, place === index ? styles.active : styles.other]} />
      </ZNKTouchableWrapper>
    ))}
    <ZNKTouchableWrapper
      accessibilityLabel={getText('general_button_next')}
      disabled={index === dots - 1}
      onPress={onRightChevronClick}
    >
      <View style={styles.right}>
        <ChevronRightIcon accentColor={uiLightSecondary} />
      </View>
    </ZNKTouchableWrapper>
  </View>
);

const { color } = appResources;
const { uiLightSecondary } = color;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  left: { marginRight: 5 },
  right: { marginLeft: 15 },
  dot: { width: 14, height: 14, margin: 10, borderRadius: 7 },
  active: { backgroundColor: color.uiBluePrimary },
  other: {
    backgroundColor: color.uiLightSecondary,
    borderWidth: 2,
    borderColor: color.uiLightNeutral,
  },
});
