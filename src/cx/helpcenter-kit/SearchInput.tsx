import { View } from 'react-native';
import { ZNKInputField } from '@/kits/znk';

import { type FieldIcon, searchBandStyles } from './SearchBar';

interface SearchInputProps {
  keyword: string;
  onChangeText: (text: string) => void;
  imageIcon: FieldIcon;
  placeholder: string;
}

/** The field in which customers type what they look for. */
export function SearchInput({ keyword, onChangeText, imageIcon, placeholder }: SearchInputProps) {
  return (
    <View style={searchBandStyles.band}>
      <ZNKInputField
        autoFocus
        variant={ZNKInputField.VARIANT_STANDARD}
        iconLeft={imageIcon}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        value={keyword}
        onChangeText={onChangeText}
        clearButtonMode="always"
      />
    </View>
  );
}
