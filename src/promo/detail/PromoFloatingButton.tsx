import { StyleSheet, View } from 'react-native';
import { LineIcon } from '@/kits/common/pictures/LineIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { PromoShareIcon } from '@/promo/shared/PromoShareIcon';
import type { PromoFloatingButtonSpec } from './promoDetail';

interface PromoFloatingButtonProps extends PromoFloatingButtonSpec {
  type: keyof typeof icons;
  /** For screen readers. */
  label: string;
  onPress: () => void;
}

export function PromoFloatingButton({
  type,
  label,
  style = {},
  onPress,
}: PromoFloatingButtonProps) {
  const Icon = icons[type];
  return (
    <ZNKTouchableWrapper
      testID={`promo-button-${type}`}
      accessibilityLabel={label}
      onPress={onPress}
    >
      <View
        style={[
          styles.button,
          { backgroundColor: style.backgroundColor },
          style.showShadow && styles.shadow,
        ]}
      >
        <Icon width={24} height={24} accentColor={style.iconColor} />
      </View>
    </ZNKTouchableWrapper>
  );
}

const UpArrowIcon = (props: PictureProps) => <LineIcon {...props} path="M12 20V4M5 11l7-7 7 7" />;

const icons = { SCROLL_TO_TOP: UpArrowIcon, SHARE: PromoShareIcon };

const styles = StyleSheet.create({
  button: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  shadow: {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.5,
    elevation: 5,
  },
});
