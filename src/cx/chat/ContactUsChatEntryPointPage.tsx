import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { ContactUsErrorPage } from '@/cx/shared/ContactUsErrorPage';
import { useKZTheme } from '@/kits/kz';
import { AndroidStatusBar } from '@/platform/AndroidStatusBar';
import { type LoginStateProps, withLoginState } from '@/shared/screens/withLoginState';
import { ContactUsChatEntryPointLayout } from './ContactUsChatEntryPointLayout';
import { ProductDetailView } from './ProductDetailView';
import { ProductListView } from './ProductListView';
import { ContactUsChatEntryPointView, useChatEntryPointPage } from './useChatEntryPointPage';
import { useProductData } from './useProductData';

/** Where a customer begins a chat: about a product, then about one of its bookings or none. */
function ChatEntryPointPage({ navigation, isLoggedIn }: LoginStateProps) {
  const { KZComponents } = useKZTheme();
  const { data, refetch, isLoading, isFetching, isError } = useProductData();
  const { productList = [], bookingData, chatEnabled } = data;
  const page = useChatEntryPointPage({ navigation, bookingData });
  const { currentView, selectedProduct } = page;
  const isBusy = isLoading || isFetching;
  const isChatOffered = isBusy || isError || chatEnabled;

  const wasLoggedIn = useRef(isLoggedIn);
  useEffect(() => {
    // A guest who logs in has bookings to choose from, and keeps what is chosen or typed.
    if (isLoggedIn && !wasLoggedIn.current) refetch();
    wasLoggedIn.current = isLoggedIn;
  }, [isLoggedIn, refetch]);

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

export const ContactUsChatEntryPointPage = Object.assign(
  withLoginState({ shouldRemount: false })(ChatEntryPointPage),
  { navigationOptions: { headerShown: false, statusBarStyle: 'dark' } },
);

/** Fills what the page's own bar leaves. */
const styles = StyleSheet.create({ error: { height: 'auto' } });
