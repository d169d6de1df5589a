import type { ReactNode } from 'react';
import { usePageLoad } from '@/insurance/plans/usePageLoad';
import { useProductBanner } from '@/insurance/product-form/InsuranceProductBanner';
import { fetchFormData, type ProductFormData } from '@/insurance/product-form/productFormActions';
import { InsuranceEmptyState } from '@/insurance/shared/InsuranceEmptyState';
import type { InsuranceTracking, OpenedScreen } from '@/insurance/shared/InsuranceTracking';
import type { InsuranceProductType, LandingPageType } from '@/insurance/shared/insuranceConstants';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { NoPolicyPicture } from '@/insurance/shared/pictures/NoPolicyPicture';
import { getText } from '@/localisation/i18nFacade';
import { QueryPage } from '@/shared/queries/QueryPage';
import { getFormRequest } from './useProductForm';

interface ProductFormPageProps {
  productType: InsuranceProductType;
  banner: LandingPageType;
  tracking: InsuranceTracking;
  /** Whose parameters say where the visitor came from. */
  screen?: OpenedScreen;
  children: (offer: ProductFormData) => ReactNode;
}

/** Asks for the form of a product, which its children then draw. A product without questions isn't on offer. */
export function ProductFormPage({
  productType,
  banner,
  tracking,
  screen,
  children,
}: ProductFormPageProps) {
  const fetchForm = useInsuranceRequest(fetchFormData);
  const productForm = usePageLoad(() => fetchForm(getFormRequest(productType)), {
    onLoaded: () => tracking.trackLoadSuccess(screen),
    onFailed: () => tracking.trackLoadError(screen),
    onClosed: () => tracking.trackBackButton(),
  });
  return (
    <QueryPage queries={[productForm, useProductBanner(banner)]}>
      {(offer) =>
        offer.components?.length ? (
          children(offer)
        ) : (
          <InsuranceEmptyState
            Picture={NoPolicyPicture}
            title={getText('ins_cancer_data_not_available')}
          />
        )
      }
    </QueryPage>
  );
}
