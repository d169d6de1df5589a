import { ScrollView, StyleSheet, View } from 'react-native';
import { ClockIcon } from '@/kits/common/pictures/ClockIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { SectionTitle } from './SectionTitle';

interface PromoRecentSearchListProps {
  items: string[];
  onSearchPillPress: (text: string) => void;
}

export const PromoRecentSearchList = ({ items, onSearchPillPress }: PromoRecentSearchListProps) => (
  <>
    <SectionTitle text={getText('promo_search_recent_search')} />
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {items.map((text) => (
        <PromoRecentSearchPill key={text} text={text} onPress={onSearchPillPress} />
      ))}
    </ScrollView>
  </>
);

interface PromoRecentSearchPillProps {
  text: string;
  onPress: (text: string) => void;
}

const PromoRecentSearchPill = ({ text, onPress }: PromoRecentSearchPillProps) => (
  <PressArea accessibilityRole="button" onPress={() => onPress(text)} style={styles.pill}>
    <View style={styles.holder}>
      <ClockIcon width={12} height={12} accentColor={color.uiDarkSecondary} />
    </View>
    <ZNKText variant="ui-small" numberOfLines={1} style={styles.text}>
      {text}
    </ZNKText>
  </PressArea>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  row: { gap: spacing.xs, paddingHorizontal: spacing.m },
  pill: {
    maxWidth: 240,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    padding: spacing.xxs,
    paddingRight: spacing.s,
    borderWidth: 1,
    borderColor: color.borderDivide,
    borderRadius: 999,
  },
  holder: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: color.uiLightNeutral,
  },
  text: { flexShrink: 1 },
});
