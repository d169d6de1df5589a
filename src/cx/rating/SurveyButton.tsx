import type { ComponentProps } from 'react';
import { ErrorIcon } from '@/kits/common/pictures/ErrorIcon';
import { KZButton, KZPrimitives, useKZTheme } from '@/kits/kz';

interface SurveyButtonProps extends ComponentProps<typeof KZButton> {
  hasFailed: boolean;
}

/** Sends a rating, and shows when the last try has failed. */
export function SurveyButton({ hasFailed, TrailingIcon, ...button }: SurveyButtonProps) {
  const { KZComponents } = useKZTheme();
  return (
    <KZButton
      stretchable
      role={hasFailed ? 'SECONDARY' : 'PRIMARY'}
      TrailingIcon={hasFailed ? ErrorIcon : TrailingIcon}
      iconStyle={{
        width: KZSize.xl,
        height: KZSize.xl,
        accentColor: KZComponents.KZUiButtonInkSecondary,
        fillColor: KZComponents.KZUiButtonBgcolorSecondary,
      }}
      {...button}
    />
  );
}

const { KZSize } = KZPrimitives;
