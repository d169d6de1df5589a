import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { constructPromoDate, toLink } from '@/promo/shared/promoUtils';
import { PromoDivider } from './PromoDivider';
import { PromoTagIcon } from './PromoTagIcon';
import type { PromoSearchSuggestion } from './promoSearchQueries';
import { SectionTitle } from './SectionTitle';

interface PromoSearchSuggestionListProps {
  suggestions: PromoSearchSuggestion[];
  /** Gets the link of the promotion. */
  onSuggestionPress: (link: string) => void;
}

export const PromoSearchSuggestionList = ({
  suggestions,
  onSuggestionPress,
}: PromoSearchSuggestionListProps) =>
  suggestions.length > 0 && (
    <>
      <SectionTitle text={getText('promo_search_suggestion_title')} />
      {suggestions.map((item) => (
        <PromoSearchSuggestionRow
          key={item.urlPath ?? item.title}
          item={item}
          onPress={onSuggestionPress}
        />
      ))}
    </>
  );

interface PromoSearchSuggestionRowProps {
  item: PromoSearchSuggestion;
  onPress: (link: string) => void;
}

const PromoSearchSuggestionRow = ({ item, onPress }: PromoSearchSuggestionRowProps) => {
  const { title, urlPath, startTime, endTime } = item;
  const period = constructPromoDate(startTime, endTime).label;
  return (
    <>
      <PressArea
        accessibilityRole="link"
        disabled={!urlPath}
        onPress={() => urlPath && onPress(toLink(urlPath))}
        style={styles.row}
      >
        <PromoTagIcon />
        <View style={styles.texts}>
          <ZNKText variant="title-2">{title}</ZNKText>
          <ZNKText variant="ui-small" ink="secondary">
            {getText('promo_search_autocomplete_subtitle', { value: period })}
          </ZNKText>
        </View>
      </PressArea>
      <PromoDivider marginVertical={spacing.s} />
    </>
  );
};

const { spacing } = appResources;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
  },
  texts: { flex: 1 },
});
