import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReadOnlyField } from '@/form-kit/inputs/ReadOnlyField';
import { ZNKInputField, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

export type FieldIcon = ComponentProps<typeof ZNKInputField>['iconLeft'];

interface SearchBarProps {
  onPress: () => void;
  placeholder: string;
  imageIcon: FieldIcon;
  /** Whether the field lies on a band of its own. */
  setContainerStyle?: boolean;
}

/** Looks like a search field, and leads to the page that has one. */
export function SearchBar({
  onPress,
  placeholder,
  imageIcon,
  setContainerStyle = false,
}: SearchBarProps) {
  return (
    <View style={setContainerStyle && searchBandStyles.band}>
      <ZNKTouchableWrapper
        smartKey={{ accessibilityLabel: 'TextSearchField' }}
        accessibilityLabel={placeholder}
        onPress={() => onPress()}
      >
        <ReadOnlyField
          variant={ZNKInputField.VARIANT_STANDARD}
          iconLeft={imageIcon}
          placeholder={placeholder}
        />
      </ZNKTouchableWrapper>
    </View>
  );
}

export const searchBandStyles = StyleSheet.create({
  band: { padding: appResources.spacing.m, backgroundColor: appResources.color.brandKarvelBlue },
});
