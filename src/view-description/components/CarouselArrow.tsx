import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ChevronLeftIcon } from '@/kits/common/pictures/ChevronLeftIcon';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { R, ZNKButton } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';

const arrow = { width: 16, height: 16, accentColor: R.color.uiBluePrimary };

const looks = {
  previous: {
    label: 'general_button_previous',
    Icon: () => <ChevronLeftIcon {...arrow} />,
    side: { left: -8 },
  },
  next: {
    label: 'general_button_next',
    Icon: () => <ChevronRightIcon {...arrow} />,
    side: { right: -8 },
  },
} as const;

interface CarouselArrowProps {
  direction: keyof typeof looks;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** Stands over an edge of the strip, at half its height. */
export function CarouselArrow({ direction, style, onPress }: CarouselArrowProps) {
  const { label, Icon, side } = looks[direction];
  return (
    <View style={[styles.place, side]}>
      <ZNKButton.Icon
        variant={ZNKButton.VARIANT.FLOATING}
        label={getText(label)}
        Icon={Icon}
        style={[styles.button, style]}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: '50%',
    width: 40,
    height: 40,
    marginTop: -20,
    justifyContent: 'center',
  },
  /** It's as white as most pages. */
  button: { boxShadow: '0 1px 4px rgba(3, 18, 26, 0.3)' },
});
