import { useQueryClient } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { useIsChatStarting } from '@/cx/contactUs/chatEntry/useSubmitConversationPreInteraction';
import type { ContactUsTransaction, ProductCategory } from '@/cx/contactUs/data/contactUsData';
import { useStatusBarProvider } from '@/cx/shared/StatusBarProvider';
import { useKZTheme } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import type { CompatNavigation } from '@/shared/navigation/types';
import { useChatEntryPointPageTracker } from './useChatEntryPointPageTracker';

export const ContactUsChatEntryPointView = { PRODUCT_LIST: 0, PRODUCT_DETAIL: 1 } as const;

type View = (typeof ContactUsChatEntryPointView)[keyof typeof ContactUsChatEntryPointView];

const { PRODUCT_LIST, PRODUCT_DETAIL } = ContactUsChatEntryPointView;

interface PageOptions {
  navigation: CompatNavigation;
  bookingData: ContactUsTransaction[];
}

/** Leads from the choice of a product to the ways to chat about it, and back. */
export function useChatEntryPointPage({ navigation, bookingData }: PageOptions) {
  const queryClient = useQueryClient();
  const { KZComponents } = useKZTheme();
  useStatusBarProvider(KZComponents.KZStyleSurfaceBgcolor);
  const { handleTrackSelectProduct } = useChatEntryPointPageTracker({ navigation });
  const isChatStarting = useIsChatStarting();
  const [currentView, setCurrentView] = useState<View>(PRODUCT_LIST);
  const [selectedProduct, setSelectedProduct] = useState<ProductCategory | null>(null);

  const selectedProductBookingData = useMemo(() => {
    const productType = selectedProduct?.helpCenterCategoryId?.toUpperCase();
    if (!productType) return [];
    return bookingData.filter((entry) => entry.bookingData.productType === productType);
  }, [bookingData, selectedProduct]);

  function show(product: ProductCategory | null) {
    setSelectedProduct(product);
    setCurrentView(product ? PRODUCT_DETAIL : PRODUCT_LIST);
    noteChangeUnderFinger();
  }

  function handleBack() {
    if (isChatStarting) return;
    if (currentView === PRODUCT_LIST) {
      navigation.goBack();
      return;
    }
    show(null);
  }

  const isList = currentView === PRODUCT_LIST;
  return {
    currentView,
    selectedProduct,
    selectedProductBookingData,
    navigationTitle: isList
      ? getText('cx_contactus_chat_entry_point_header_title')
      : `${getText('cx_contactus_chat_product_detail_title_prefix')} ${selectedProduct?.productCategoryName ?? ''}`,
    navigationSubtitle: isList ? getText('cx_contactus_chat_entry_point_header_subtitle') : '',

    onClickProduct(product: ProductCategory) {
      handleTrackSelectProduct(product.helpCenterCategoryId);
      show({ ...product });
    },
    handleBack,
    /** Contact us, below this page, may offer a chat that is closed by now. */
    handleBackRefetch() {
      queryClient.invalidateQueries({ queryKey: ['contactUs', 'getContactUsData', 'true'] });
      handleBack();
    },
  };
}
