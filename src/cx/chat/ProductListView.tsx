import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductCategory } from '@/cx/contactUs/data/contactUsData';
import { ContactUsErrorPage } from '@/cx/shared/ContactUsErrorPage';
import { KZDivider } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';
import { ChatProductCard } from './ChatProductCard';
import { ProductListSkeleton } from './ProductListSkeleton';

interface ProductListViewProps {
  productList: ProductCategory[];
  onClickProduct: (product: ProductCategory) => void;
  refetch: () => void;
  isLoading: boolean;
  isError: boolean;
}

/** Asks which product a chat is about. */
export function ProductListView({
  productList,
  onClickProduct,
  refetch,
  isLoading,
  isError,
}: ProductListViewProps) {
  if (isLoading) return <ProductListSkeleton />;
  if (isError) {
    return (
      <ContactUsErrorPage
        ctaLabel={getText('cx_contactus_page_failed_to_load_cta')}
        onClick={refetch}
        style={styles.error}
      />
    );
  }
  return (
    <View testID="frame-product-list-view">
      {productList.map((product, index) => (
        <Fragment key={product.productCategoryName}>
          {index > 0 && <KZDivider type="SUBTLE" />}
          <ChatProductCard {...product} index={index} onPress={() => onClickProduct(product)} />
        </Fragment>
      ))}
    </View>
  );
}

/** Fills what the page's own bar leaves. */
const styles = StyleSheet.create({ error: { height: 'auto' } });
