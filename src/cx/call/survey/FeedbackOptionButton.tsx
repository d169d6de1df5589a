import { KZButton, KZPrimitives, useKZTheme } from '@/kits/kz';

interface FeedbackOptionButtonProps {
  label?: string;
  onPress: () => void;
  /** Shows the option as chosen. */
  enabled?: boolean;
  disabled?: boolean;
  testID?: string;
}

export function FeedbackOptionButton({
  enabled = false,
  disabled = false,
  ...rest
}: FeedbackOptionButtonProps) {
  const { KZComponents } = useKZTheme();
  const { KZUiBtngroupBgColorSelected: chosen, KZUiBtngroupBgColorInactive: open } = KZComponents;
  return (
    <KZButton
      {...rest}
      stretchable
      disabled={disabled}
      selected={enabled}
      buttonStyle={{
        paddingHorizontal: KZPrimitives.KZSize.xs,
        backgroundColor: enabled ? chosen : open,
        activeBackgroundColor: enabled ? open : chosen,
        color: enabled
          ? KZComponents.KZUiBtngroupInkSelected
          : KZComponents.KZUiBtngroupInkInactive,
      }}
    />
  );
}
