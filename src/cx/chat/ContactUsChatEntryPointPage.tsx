import { StyleSheet } from 'react-native';
import { ContactUsErrorPage } from '@/cx/contactUs/ContactUsErrorPage';
import { useProductData } from '@/cx/contactUs/chatEntry/useProductData';
import { useKZTheme } from '@/kits/kz';
import { AndroidStatusBar } from '@/platform/AndroidStatusBar';
import type { CompatNavigation } from '@/shared/navigation/types';
import { ContactUsChatEntryPointLayout } from './ContactUsChatEntryPointLayout';
import { ProductDetailView } from './ProductDetailView';
import { ProductListView } from './ProductListView';
import { ContactUsChatEntryPointView, useChatEntryPointPage } from './useChatEntryPointPage';

/** Where a customer begins a chat: about a product, then about one of its bookings or none. */
export function ContactUsChatEntryPointPage({ navigation }: { navigation: CompatNavigation }) {
  const { KZComponents } = useKZTheme();
  const { data, refetch, isLoading, isFetching, isError } = useProductData();
  const { productList = [], bookingData, chatEnabled } = data;
  const page = useChatEntryPointPage({ navigation, bookingData });
  const { currentView, selectedProduct } = page;
  const isBusy = isLoading || isFetching;
  const isChatOffered = isBusy || isError || chatEnabled;

  return (
    <>
      <AndroidStatusBar
        backgroundColor={KZComponents.KZStyleSurfaceBgcolor}
        barStyle="dark-content"
      />
      <ContactUsChatEntryPointLayout
        // Each view begins at its top.
        key={currentView}
        title={page.navigationTitle}
        subtitle={page.navigationSubtitle}
        navigation={navigation}
        onBack={isChatOffered ? page.handleBack : page.handleBackRefetch}
      >
        {!isChatOffered && <ContactUsErrorPage style={styles.error} />}
        {isChatOffered && currentView === ContactUsChatEntryPointView.PRODUCT_LIST && (
          <ProductListView
            productList={productList}
            onClickProduct={page.onClickProduct}
            refetch={refetch}
            isLoading={isBusy}
            isError={isError}
          />
        )}
        {isChatOffered && selectedProduct && (
          <ProductDetailView
            selectedProduct={selectedProduct}
            selectedProductBookingData={page.selectedProductBookingData}
            navigation={navigation}
          />
        )}
      </ContactUsChatEntryPointLayout>
    </>
  );
}

ContactUsChatEntryPointPage.navigationOptions = { headerShown: false, statusBarStyle: 'dark' };

/** Fills what the page's own bar leaves. */
const styles = StyleSheet.create({ error: { height: 'auto' } });
