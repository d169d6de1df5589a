import { StyleSheet, View } from 'react-native';
import { SearchIcon } from '@/kits/common/pictures/SearchIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { useKZTheme } from '@/kits/kz';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { ROUTE_PROMO_SEARCH } from '@/promo/root/promoRouteNames';
import { PromoBackButton } from '@/promo/shared/PromoBackButton';
import { PromoHeader } from '@/promo/shared/PromoHeader';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';

/** Leads back, and to the search. */
export function PromoLandingHeader() {
  const navigation = useNavigationCompat();
  const ink = useKZTheme().KZComponents.KZStyleTextInkSecondaryInvert;
  return (
    <PromoHeader>
      <View style={styles.back}>
        <PromoBackButton />
      </View>
      <View style={styles.rest}>
        <PressArea
          accessibilityRole="link"
          onPress={() => navigation.navigate(ROUTE_PROMO_SEARCH)}
          style={styles.pill}
        >
          <SearchIcon width={16} height={16} accentColor={ink} />
          <ZNKText variant="title-3" numberOfLines={1} style={[styles.text, { color: ink }]}>
            {getText('promo_landing_search_placeholder')}
          </ZNKText>
        </PressArea>
      </View>
    </PromoHeader>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  back: { width: 48 },
  rest: { flex: 1, justifyContent: 'center' },
  pill: {
    width: '90%',
    height: 36,
    maxHeight: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.s,
    borderRadius: 18,
    backgroundColor: color.uiLightPrimary,
  },
  text: { flexShrink: 1 },
});
