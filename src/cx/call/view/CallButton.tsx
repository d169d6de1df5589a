import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { KZButton, KZText, useKZTheme } from '@/kits/kz';
import { createThemedStyles } from '@/kits/kz/theme/createThemedStyles';

export enum CallButtonVariant {
  Destructive = 0,
  Normal = 1,
}

interface CallButtonProps {
  label: string;
  /** Brings its own colour. */
  TrailingIcon: ComponentType<PictureProps>;
  onPress: () => void;
  active?: boolean;
  disabled?: boolean;
  variant?: CallButtonVariant;
  testID: string;
}

/** A round button of the call, with its name below. */
export function CallButton({
  label,
  TrailingIcon,
  onPress,
  active = false,
  disabled = false,
  variant = CallButtonVariant.Normal,
  testID,
}: CallButtonProps) {
  const { KZComponents } = useKZTheme();
  const styles = useStyles();
  const looks = {
    [CallButtonVariant.Normal]: {
      role: 'SECONDARY',
      buttonStyle: {
        backgroundColor: active
          ? KZComponents.KZStyleSurfaceBgcolorActive
          : KZComponents.KZStyleIconInkPrimary,
        activeBackgroundColor: KZComponents.KZStyleIconInkPrimary,
        borderColor: 'transparent',
        color: 'transparent',
      },
    },
    [CallButtonVariant.Destructive]: {
      buttonStyle: {
        backgroundColor: KZComponents.KZStyleLineBordercolorError,
        activeBackgroundColor: KZComponents.KZStyleLineBordercolorError,
      },
    },
  };
  if (!(variant in looks)) return null;

  return (
    <View testID={`frame-${testID}`} style={styles.column}>
      <View style={[styles.frame, variant === CallButtonVariant.Normal && styles.outline]}>
        <KZButton
          {...looks[variant]}
          size="LARGE"
          stretchable
          label=""
          accessibilityLabel={label}
          TrailingIcon={TrailingIcon}
          onPress={onPress}
          disabled={disabled}
          // The other kind is no switch.
          selected={variant === CallButtonVariant.Normal ? active : undefined}
          testID={`button-${testID}`}
        />
      </View>
      <KZText
        variant="uiSmall"
        ink="KZStyleTextInkSecondaryOncolorbgInvert"
        numberOfLines={2}
        style={styles.label}
        testID={`label-${testID}`}
      >
        {label}
      </KZText>
    </View>
  );
}

const useStyles = createThemedStyles((tokens, { KZBorder, KZRadius, KZSize }) => ({
  column: { flex: 1, alignItems: 'center', gap: KZSize.xs } as const,
  /** Keeps the names of all buttons on one line, with an outline or without. */
  frame: {
    width: '100%',
    borderWidth: KZBorder.width.thick,
    borderColor: 'transparent',
    borderRadius: KZRadius.rounded,
  } as const,
  outline: { borderColor: tokens.KZStyleLineBordercolorBoldInvert },
  label: { textAlign: 'center' } as const,
}));
