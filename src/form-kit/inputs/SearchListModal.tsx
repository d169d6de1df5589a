import { R } from '@/kits/znk';
import { FullScreenList } from './FullScreenList';
import { SearchableOptionList, type SearchableOptionListProps } from './SearchableOptionList';

interface SearchListModalProps<Option> extends SearchableOptionListProps<Option> {
  isVisible: boolean;
  /** Called when the list is left without a choice. */
  onClose?: () => void;
}

const doNothing = () => {};

/** A list over the whole screen that can be searched, with a way back on both sides of the search field. */
export const SearchListModal = <Option,>({
  isVisible,
  onClose = doNothing,
  headerColor = R.color.uiBluePrimary,
  ...list
}: SearchListModalProps<Option>) => (
  <FullScreenList isVisible={isVisible} onClose={onClose}>
    <SearchableOptionList
      {...list}
      headerColor={headerColor}
      rowsAtOnce={20}
      onBackButtonPress={onClose}
      onClose={onClose}
    />
  </FullScreenList>
);
