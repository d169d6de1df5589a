import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { sorvaneColors } from '@/cx/shared/sorvaneColors';
import { KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { ZNKLoadingIndicator, ZNKTouchableWrapper } from '@/kits/znk';

const Variant = { PRIMARY: 0, SECONDARY: 1 } as const;

const looks = {
  [Variant.PRIMARY]: { ground: 'KZUiButtonBgcolorPrimary', ink: 'KZUiButtonInkPrimary' },
  [Variant.SECONDARY]: { ground: 'KZUiButtonBgcolorSecondary', ink: 'KZUiButtonInkSecondary' },
} as const;

interface ProductSelectButtonProps {
  label: string;
  onPress: () => void;
  onLayout?: ViewProps['onLayout'];
  disabled?: boolean;
  variant?: (typeof Variant)[keyof typeof Variant];
  style?: StyleProp<ViewStyle>;
  loading?: boolean;
  testId: string;
}

/** One of the buttons that share the width below the products. */
export function ProductSelectButton({
  label,
  onPress,
  onLayout,
  disabled = false,
  variant = Variant.PRIMARY,
  style,
  loading = false,
  testId,
}: ProductSelectButtonProps) {
  const { KZComponents } = useKZTheme();
  const { ground, ink } = looks[variant];
  const isInert = disabled || loading;
  return (
    <ZNKTouchableWrapper
      disabled={isInert}
      onPress={onPress}
      accessibilityLabel={label}
      accessibilityState={{ busy: loading }}
      testID={`button-${testId}`}
    >
      <View
        onLayout={onLayout}
        style={[
          styles.block,
          { backgroundColor: KZComponents[isInert ? 'KZUiButtonBgcolorDisabled' : ground] },
          style,
        ]}
      >
        {loading ? (
          <ZNKLoadingIndicator color={sorvaneColors.sorvaneGreyColor} />
        ) : (
          <KZText
            variant="uiHuge"
            ink={disabled ? 'KZUiButtonInkDisabled' : ink}
            style={styles.label}
            testID={`label-${testId}`}
          >
            {label}
          </KZText>
        )}
      </View>
    </ZNKTouchableWrapper>
  );
}

ProductSelectButton.Variant = Variant;

const styles = StyleSheet.create({
  block: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 14,
    borderRadius: KZPrimitives.KZRadius.rounded,
  },
  label: { textAlign: 'center' },
});
