import { SearchBar } from '@/cx/helpcenter-kit/SearchBar';
import { SearchIcon } from '@/kits/common/pictures/SearchIcon';
import { getText } from '@/localisation/i18nFacade';

/** Leads from a page of the help center to its search. */
export const SearchLink = ({ onPress }: { onPress: () => void }) => (
  <SearchBar
    setContainerStyle
    imageIcon={<SearchIcon />}
    placeholder={getText('cx_helpcenter_search_box_placeholder')}
    onPress={onPress}
  />
);
