/*
 * Shows the help center's search parts, from the entry bar and keyword suggestions to the results
 * and the page for no result. The central sample links an input, a category filter and a result
 * list: the keyword is shared between input and results, and pressing a result writes its title
 * back into the input. The keyword and category live in the wrapper component, since the parts are
 * controlled through props.
 */
import { useState } from 'react';
import { HelpCenterSearchResults } from '@/cx/helpcenter-kit/HelpCenterSearchResults';
import { HelpCenterSelfServiceButtonList } from '@/cx/helpcenter-kit/HelpCenterSelfServiceButtonList';
import { SearchBar } from '@/cx/helpcenter-kit/SearchBar';
import { SearchFilterCategory } from '@/cx/helpcenter-kit/SearchFilterCategory';
import { SearchInput } from '@/cx/helpcenter-kit/SearchInput';
import { SearchKeywords } from '@/cx/helpcenter-kit/SearchKeywords';
import { SearchUnavailable } from '@/cx/helpcenter-kit/SearchUnavailable';
import { SearchIcon } from '@/kits/common/pictures/SearchIcon';
import { getText } from '@/localisation/i18nFacade';
import ilMaintenaceMode from '@/shared/res/images/ilMaintenaceMode.png';
import { PageSample } from '../PageSample';
import { sampleTexts } from '../sampleTexts';

/**
 * The shape that the result list's extractors read; the list itself gets at the title and
 * breadcrumb through them.
 */
interface Article {
  title: string;
  breadcrumb: string;
}

/**
 * Counts and popularities come both as strings and as numbers, so the filter is shown with either
 * form. Hotels and Trains tie at 0.9 across the two types, and the count of All is the sum of the
 * others: 12 + 5 + 12 = 29.
 */
const categories = [
  { title: 'Flights', count: '12', categoryPopularity: '0.3' },
  { title: 'Hotels', count: 5, categoryPopularity: 0.9 },
  { title: 'Trains', count: '12', categoryPopularity: '0.9' },
  { title: 'All', count: 29, categoryPopularity: 1 },
];

function Search() {
  const { word, title, line, paragraph } = sampleTexts();
  // Starts with the first four characters of the title, so Jakarta would give Jaka, and at least
  // one result contains the keyword from the outset.
  const [keyword, setKeyword] = useState(title.slice(0, 4));
  // Only the filter reads this. The results get the same three articles whichever category is
  // active.
  const [category, setCategory] = useState('ALL');
  return (
    <>
      <SearchInput
        keyword={keyword}
        onChangeText={setKeyword}
        imageIcon={<SearchIcon />}
        placeholder={getText('cx_helpcenter_search_input_placeholder')}
      />
      <SearchFilterCategory
        data={categories}
        activeCategory={category}
        allCategoryText={getText('cx_helpcenter_pop_up_title')}
        onPress={setCategory}
      />
      <HelpCenterSearchResults
        data={[title, line, paragraph].map((text) => ({ title: text, breadcrumb: word }))}
        keyword={keyword}
        titleExtractor={(article: Article) => article.title}
        subtitleExtractor={(article: Article) => article.breadcrumb}
        onPressResultItem={(article: Article) => setKeyword(article.title)}
      />
    </>
  );
}

/**
 * The last entry echoes the latest press, so the effect of onPress can be seen without a results
 * page. It is a keyword too: if the list hands back an entry's text, pressing the echo after Bali
 * gives an echo with two arrows.
 */
function Keywords() {
  const { word, title, line, paragraph } = sampleTexts();
  const [keyword, setKeyword] = useState('');
  return (
    <SearchKeywords
      popularKeywordList={[word, title, line, paragraph, `→ ${keyword}`]}
      onPress={setKeyword}
    />
  );
}

export default function HelpCenterSearchSamples() {
  // The title appears twice in the self-service list, which shows the list with duplicate entries.
  // Its entries are plain strings, so String serves as the extractor and returns them unchanged.
  const { title, word } = sampleTexts();
  return (
    <>
      <PageSample label="SearchBar with a container">
        <SearchBar
          setContainerStyle
          onPress={() => {}}
          imageIcon={<SearchIcon />}
          placeholder={getText('cx_helpcenter_search_box_placeholder')}
        />
      </PageSample>
      <PageSample label="HelpCenterSelfServiceButtonList">
        <HelpCenterSelfServiceButtonList
          data={[title, word, title]}
          title={getText('cx_helpcenter_self_service_title')}
          textExtractor={String}
          iconUrlExtractor={() => '/host/pictures/products/hotel.svg'}
          onPress={() => {}}
        />
      </PageSample>
      <PageSample label="SearchKeywords">
        <Keywords />
      </PageSample>
      <PageSample label="SearchInput, SearchFilterCategory and HelpCenterSearchResults">
        <Search />
      </PageSample>
      <PageSample label="SearchUnavailable">
        <SearchUnavailable
          imageUnavailable={ilMaintenaceMode}
          noResultTitleText={getText('cx_helpcenter_no_search_result_page_mobile', {
            keyword: title,
          })}
          noResultContentText={getText('cx_helpcenter_no_search_result_page_mobile_sub')}
        />
      </PageSample>
    </>
  );
}
