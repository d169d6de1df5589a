import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { PromoErrorPage } from '@/promo/shared/PromoErrorPage';
import { PromoList } from '@/promo/shared/PromoList';
import { PromoLoadingView } from '@/promo/shared/PromoLoadingView';
import { promoListTracker } from '@/promo/shared/promoListTracker';
import { generateCategoryPageURL, getCampaign } from '@/promo/shared/promoUtils';
import { toWebLink } from '@/shared/links/productWebSite';
import { shareService } from '@/shared/links/shareService';
import { type NavigationProps, withNavigation } from '@/shared/navigation/navigationCompat';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { PromoCategoryHeader } from './PromoCategoryHeader';
import { PromoEmptyState } from './PromoEmptyState';
import { PromoSubCategoryList } from './PromoSubCategoryList';
import {
  DEFAULT_SORT,
  usePromoCategoryDetail,
  usePromoCategoryItems,
} from './promoCategoryQueries';

const everything = { sort: DEFAULT_SORT, filter: [] as string[] };

/** The promotions of one category. */
function CategoryScreen({ navigation }: NavigationProps) {
  const categoryId = navigation.getParam<string | undefined>('categoryId');
  const deepLink = navigation.getParam<string | undefined>('deepLink');
  const campaign = getCampaign(deepLink);

  const [subCategoryId, setSubCategoryId] = useState<string>();
  const [choice, setChoice] = useState(everything);
  const detail = usePromoCategoryDetail(categoryId);
  const category = detail.data;
  const { subcategories = [] } = category ?? {};
  const subCategory = subcategories.find(({ id }) => id === subCategoryId) ?? subcategories[0];
  const pages = usePromoCategoryItems(category, {
    subcategory: subCategory?.filter ?? null,
    ...choice,
  });

  if (!category && detail.isError && !detail.isFetching) {
    return <PromoErrorPage onRetry={() => detail.refetch({ cancelRefetch: false })} />;
  }
  if (pages.error && !pages.isLoadingMore) return <PromoErrorPage onRetry={pages.retry} />;

  const share = () => {
    if (!categoryId) return;
    const link = toWebLink(generateCategoryPageURL(categoryId));
    const message = getText('promo_category_share_message', { item: category?.label ?? '', link });
    shareService.share(`PromoCategory-${categoryId}`, message);
  };
  return (
    <View testID="promo-category-list" style={styles.page}>
      <PromoCategoryHeader
        title={category?.label ?? ''}
        filterOptions={{ sort: category?.sort ?? [], filter: category?.filter ?? [] }}
        applied={choice}
        trackingParams={{
          url: deepLink ?? '',
          ...campaign,
          productTabLabel: categoryId ?? '',
          productSubTabLabel: subCategoryId ?? '',
        }}
        onFilter={(sort, filter) => setChoice({ sort, filter })}
        onShareButtonPress={share}
      />
      {!category && <PromoLoadingView />}
      {subcategories.length > 0 && (
        <PromoSubCategoryList
          items={subcategories}
          selectedSubCategory={subCategoryId}
          onSubCategoryPress={(id) => {
            setSubCategoryId(id);
            promoListTracker.trackClickSubTab({
              url: '',
              ...campaign,
              productTabLabel: categoryId ?? '',
              productSubTabLabel: id,
              sortBy: choice.sort || DEFAULT_SORT,
            });
          }}
        />
      )}
      {pages.isEmpty ? (
        <PromoEmptyState
          title={getText('promo_category_empty_state_title')}
          subtitle={getText('promo_category_empty_state_subtitle')}
          buttonLabel={getText('promo_category_empty_state_reset')}
          buttonAction={() => setChoice(everything)}
        />
      ) : pages.items.length > 0 ? (
        <PromoList
          // Another choice is another list, which begins at its top.
          key={JSON.stringify([subCategory?.id, choice])}
          pages={pages}
          onTrack={(urlPath, promoId) =>
            promoListTracker.trackClickPromoBanner({
              url: urlPath,
              promoId,
              ...campaign,
              itemType: 'PROMO_BANNER',
              productTabLabel: categoryId ?? '',
              productSubTabLabel: subCategoryId ?? 'ALL',
              sortBy: choice.sort || DEFAULT_SORT,
            })
          }
        />
      ) : (
        category && <PromoLoadingView />
      )}
    </View>
  );
}

CategoryScreen.navigationOptions = { headerShown: false };

export const PromoCategoryScreen = wrapScreen(withNavigation(CategoryScreen));

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightPrimary },
});
