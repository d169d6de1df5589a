import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { PressableField } from '@/form-kit/inputs/PressableField';
import { SearchListModal } from '@/form-kit/inputs/SearchListModal';
import { R, ZNKText } from '@/kits/znk';
import { useAccepts } from '@/platform/viewDescription/useFault';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import type { FieldNodeProps } from './FieldNodeProps';
import { isText } from './fieldValues';

type Part = 'container' | 'countryItemText';

interface CountryPickerProps
  extends Pick<FieldNodeProps<Part>, 'extraData' | 'style'>,
    Pick<
      ComponentProps<typeof SearchListModal>,
      'headerColor' | 'searchPlaceholderText' | 'actionText'
    > {
  title?: string;
  value?: string;
  onChange?: (countryId: string) => void;
  error?: string;
}

const SEARCHED_FIELDS = ['countryName'];

function CountryPicker({
  title,
  value,
  onChange,
  error,
  extraData,
  searchPlaceholderText,
  headerColor,
  actionText,
  style,
}: CountryPickerProps) {
  const [isOpen, setIsOpen] = useState(false);
  const countries = extraData?.countryList;
  const chosen = countries?.find(({ countryId }) => countryId === value);
  return (
    <>
      <PressableField
        label={title}
        error={error}
        value={chosen?.countryName ?? ''}
        onPress={() => setIsOpen(true)}
      />
      <SearchListModal
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
        headerColor={headerColor}
        searchPlaceholderText={searchPlaceholderText || title}
        actionText={actionText}
        data={countries}
        filterKeys={SEARCHED_FIELDS}
        keyExtractor={({ countryId }) => countryId}
        renderItem={({ countryName }) => (
          <ZNKText style={[R.typography.uiBaseline, style.countryItemText]}>{countryName}</ZNKText>
        )}
        onItemPress={({ countryId }) => {
          onChange?.(countryId);
          setIsOpen(false);
        }}
      />
    </>
  );
}

interface CountryFieldProps
  extends FieldNodeProps<Part>,
    Omit<CountryPickerProps, 'value' | 'onChange' | 'error'> {}

const CountryField = ({
  id,
  title,
  rules,
  defaultValue,
  headerColor,
  searchPlaceholderText,
  actionText,
  extraData,
  style,
}: CountryFieldProps) => (
  <View style={style.container}>
    <Field
      name={id}
      rules={rules}
      defaultValue={defaultValue}
      accepts={useAccepts(id, isText)}
      component={CountryPicker}
      title={title}
      headerColor={headerColor}
      searchPlaceholderText={searchPlaceholderText}
      actionText={actionText}
      extraData={extraData}
      style={style}
    />
  </View>
);

const defaultStyles = StyleSheet.create({ countryItemText: { color: R.color.uiDarkPrimary } });

export default withStyleProvider<Part>({ defaultStyles })(CountryField);
