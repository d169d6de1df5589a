import { useState } from 'react';
import type { AlertInfo } from './AlertInfoBox';
import { FieldChevron } from './FieldChevron';
import { FieldRow, type FieldRowProps } from './FieldRow';
import { FullScreenList } from './FullScreenList';
import { PressableField, type TouchableProps } from './PressableField';
import type { ReadOnlyFieldProps } from './ReadOnlyField';
import { SearchableOptionList, type SearchableOptionListProps } from './SearchableOptionList';

interface SearchableSelectFieldProps<Option> extends FieldRowProps {
  label: string;
  onOpen?: () => void;
  /** Called whenever the list closes, and then before `onChange`. */
  onClose?: () => void;
  onChange?: (option: Option) => void;
  error?: string;
  alertInfo?: AlertInfo | null;
  /** Of the area that opens the list: `disabled` keeps it closed. */
  touchableProps?: TouchableProps;
  /** Of the input: its `value` is the text to show, and `disabled` only greys it. */
  inputProps?: ReadOnlyFieldProps;
  /** Of the list: `data`, `renderItem`, `filterKeys`, `fetchData` and others. */
  inputHeaderProps: SearchableOptionListProps<Option>;
}

const doNothing = () => {};

/**
 * A field that opens a searchable list over the whole screen. It holds no value: its owner says what it shows, and is
 * told what was chosen. For plain options there is `OptionSelectField`.
 *
 *     <SearchableSelectField label={…} onChange={setBank} inputProps={{ value: bank?.bankName }}
 *       inputHeaderProps={{ data: banks, filterKeys: ['bankName'], renderItem, fetchData: loadBanks }} />
 */
export function SearchableSelectField<Option>({
  label,
  onOpen = doNothing,
  onClose = doNothing,
  onChange,
  error,
  alertInfo,
  touchableProps,
  inputProps,
  inputHeaderProps,
  ...row
}: SearchableSelectFieldProps<Option>) {
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    setIsOpen(true);
    onOpen();
  };
  const close = () => {
    setIsOpen(false);
    onClose();
  };
  return (
    <FieldRow {...row}>
      <PressableField
        label={label}
        error={error}
        renderAccessory={() => <FieldChevron isDisabled={inputProps?.disabled} />}
        {...inputProps}
        onPress={open}
        touchableProps={{ disabled: false, ...touchableProps }}
      />
      <FullScreenList isVisible={isOpen} onClose={close}>
        <SearchableOptionList
          onItemPress={(option) => {
            close();
            onChange?.(option);
          }}
          onClose={close}
          alertInfo={alertInfo}
          {...inputHeaderProps}
        />
      </FullScreenList>
    </FieldRow>
  );
}
