import { createContext, type PropsWithChildren, useContext } from 'react';
import { FeatureControlDataType, useFeatureControl } from '@/cx/shared/useFeatureControl';

const noProductTypes: readonly string[] = [];

const ProductTypesContext = createContext(noProductTypes);

/** Knows the products whose bookings customers can change by themselves. */
export function SelfServiceEntryPointProvider({ children }: PropsWithChildren) {
  const { data } = useFeatureControl({
    featureControlName: 'cc/hcn/contact-us/self-service-entrypoint',
    type: FeatureControlDataType.JSON,
  });
  return (
    <ProductTypesContext value={Array.isArray(data) ? data : noProductTypes}>
      {children}
    </ProductTypesContext>
  );
}

export const useSelfServiceEntryPointProvider = () => useContext(ProductTypesContext);
