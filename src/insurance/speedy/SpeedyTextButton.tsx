import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { KZText, useKZTheme } from '@/kits/kz';
import { KZPrimitives } from '@/kits/kz/theme/KZPrimitives';
import { ZNKTouchableWrapper } from '@/kits/znk';

interface SpeedyTextButtonProps {
  label?: string;
  /** Names the button where others beside it have the same label. */
  accessibilityLabel?: string;
  Icon?: ComponentType<PictureProps>;
  onPress: () => void;
}

/** A button that is nothing but its words. */
export function SpeedyTextButton({ Icon, label, ...button }: SpeedyTextButtonProps) {
  const { KZComponents } = useKZTheme();
  return (
    <ZNKTouchableWrapper {...button} hitSlop={KZPrimitives.KZSize.sm}>
      <View style={styles.button}>
        <KZText variant="uiLarge" ink="KZStyleTextInkAction" style={styles.label}>
          {label}
        </KZText>
        {Icon && <Icon width={16} height={16} accentColor={KZComponents.KZStyleTextInkAction} />}
      </View>
    </ZNKTouchableWrapper>
  );
}

const { KZSize } = KZPrimitives;

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: KZSize.xs,
    paddingVertical: KZSize.sm,
  },
  label: { flexShrink: 1 },
});
