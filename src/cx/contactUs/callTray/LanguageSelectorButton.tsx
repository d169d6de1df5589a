import { StyleSheet, View } from 'react-native';
import type { LangAndPhone } from '@/cx/contactUs/data/contactUsData';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { KZButton, KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { ZNKImage, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface LanguageSelectorButtonProps {
  /** The list of languages is open below, and a press closes it. */
  isCancel?: boolean;
  selectedLanguageResource?: LangAndPhone;
  buttonLabel: string;
  handleMenuVisibility: () => void;
}

/** Shows the chosen language. */
export function LanguageSelectorButton({
  isCancel = false,
  selectedLanguageResource,
  buttonLabel,
  handleMenuVisibility,
}: LanguageSelectorButtonProps) {
  const { KZComponents } = useKZTheme();
  const { label, langIconUrl } = selectedLanguageResource ?? {};
  return (
    // Readers of the screen reach the button in the row, which does the same.
    <ZNKTouchableWrapper
      onPress={handleMenuVisibility}
      accessible={false}
      accessibilityRole="none"
      tabIndex={-1}
      testID="button-select-language"
    >
      <View
        style={[
          styles.row,
          { borderColor: KZComponents.KZStyleLineBordercolorBold },
          isCancel && styles.joined,
          isCancel && { backgroundColor: KZComponents.KZStyleSurfaceBgcolorDisabled },
        ]}
      >
        {langIconUrl ? <ZNKImage source={{ uri: langIconUrl }} style={styles.flag} /> : null}
        <KZText variant="paragraphNormal" style={styles.label} testID="label-selected-language">
          {label}
        </KZText>
        <View>
          <KZButton
            role="SECONDARY"
            size="NORMAL"
            label={buttonLabel}
            TrailingIcon={isCancel ? CloseIcon : ChevronDownIcon}
            onPress={handleMenuVisibility}
          />
        </View>
      </View>
    </ZNKTouchableWrapper>
  );
}

const { KZRadius, KZSize, KZStroke } = KZPrimitives;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: KZSize.sm,
    padding: KZSize.md,
    borderWidth: KZStroke.sm,
    borderRadius: KZRadius.md,
    backgroundColor: appResources.color.uiLightPrimary,
  },
  joined: { borderWidth: 0, borderBottomWidth: KZStroke.sm, borderRadius: 0 },
  flag: { width: 18, height: 18 },
  label: { flex: 1 },
});
