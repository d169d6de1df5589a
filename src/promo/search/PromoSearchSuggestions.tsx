import { ScrollView, StyleSheet, View } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { SearchIcon } from '@/kits/common/pictures/SearchIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { useKZTheme } from '@/kits/kz';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { PromoEmptyPicture } from '@/promo/shared/PromoEmptyPicture';
import { PromoLoadingView } from '@/promo/shared/PromoLoadingView';
import { PromoDivider } from './PromoDivider';
import { PromoSearchSuggestionList } from './PromoSearchSuggestionList';
import { usePromoSearchAutocomplete } from './promoSearchQueries';

interface PromoSearchSuggestionsProps {
  /** As it stands in the search field. */
  text: string;
  onSearch: (text: string) => void;
  /** Gets the link of the promotion. */
  onSuggestionPress: (link: string) => void;
}

/** What the text that is being typed can lead to. */
export function PromoSearchSuggestions({
  text,
  onSearch,
  onSuggestionPress,
}: PromoSearchSuggestionsProps) {
  const { result, isSearching } = usePromoSearchAutocomplete(text);
  if (isSearching) return <PromoLoadingView text={getText('promo_search_loading_text')} />;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {result?.length === 0 ? (
        <PromoSearchEmptyState />
      ) : (
        <>
          <PromoSearchForRow searchQuery={text} onSearch={onSearch} />
          <PromoDivider />
          <PromoSearchSuggestionList
            suggestions={result ?? []}
            onSuggestionPress={onSuggestionPress}
          />
        </>
      )}
    </ScrollView>
  );
}

interface PromoSearchForRowProps {
  searchQuery: string;
  onSearch: (text: string) => void;
}

function PromoSearchForRow({ searchQuery, onSearch }: PromoSearchForRowProps) {
  const { KZStyleTextInkAction } = useKZTheme().KZComponents;
  return (
    <PressArea
      accessibilityRole="button"
      onPress={() => onSearch(searchQuery)}
      style={styles.searchFor}
    >
      <SearchIcon width={20} height={20} accentColor={KZStyleTextInkAction} />
      <ZNKText style={styles.searchForText}>
        <ZNKText style={{ color: KZStyleTextInkAction }}>
          {getText('promo_search_autocomplete_text')}{' '}
        </ZNKText>
        <ZNKText style={styles.query}>{`"${searchQuery}"`}</ZNKText>
      </ZNKText>
      <ChevronRightIcon width={20} height={20} accentColor={KZStyleTextInkAction} />
    </PressArea>
  );
}

const PromoSearchEmptyState = () => (
  <View style={styles.empty}>
    <PromoEmptyPicture />
    <ZNKText variant="ui-small" ink="secondary" style={styles.emptyTitle}>
      {getText('promo_search_empty_state_title')}
    </ZNKText>
    <ZNKText variant="ui-small" ink="secondary" style={styles.emptySubtitle}>
      {getText('promo_search_empty_state_subtitle')}
    </ZNKText>
  </View>
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  content: { paddingVertical: spacing.m },
  searchFor: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.m,
  },
  searchForText: { flex: 1 },
  query: { fontWeight: 'bold' },
  empty: { alignItems: 'center', padding: spacing.l },
  emptyTitle: { marginTop: spacing.m, textAlign: 'center' },
  emptySubtitle: { fontWeight: '600', textAlign: 'center' },
});
