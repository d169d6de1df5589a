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
  const button = {
    size: 'LARGE',
    stretchable: true,
    label: '',
    accessibilityLabel: label,
    TrailingIcon,
    onPress,
    disabled,
    testID: `button-${testID}`,
  };

  let content: React.ReactNode;
  if (variant === CallButtonVariant.Normal) {
    content = (
      <View style={styles.outline}>
        <KZButton
          {...button}
          role="SECONDARY"
          buttonStyle={{
            backgroundColor: active
              ? KZComponents.KZStyleSurfaceBgcolorActive
              : KZComponents.KZStyleIconInkPrimary,
            activeBackgroundColor: KZComponents.KZStyleIconInkPrimary,
            borderColor: 'transparent',
            color: 'transparent',
          }}
        />
      </View>
    );
  } else if (variant === CallButtonVariant.Destructive) {
    content = (
      <KZButton
        {...button}
        buttonStyle={{
          backgroundColor: KZComponents.KZStyleLineBordercolorError,
          activeBackgroundColor: KZComponents.KZStyleLineBordercolorError,
        }}
      />
    );
  } else {
    return null;
  }

  return (
    <View testID={`frame-${testID}`} style={styles.column}>
      {content}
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
  outline: {
    width: '100%',
    borderWidth: KZBorder.width.thick,
    borderColor: tokens.KZStyleLineBordercolorBoldInvert,
    borderRadius: KZRadius.rounded,
  } as const,
  label: { textAlign: 'center' } as const,
}));
