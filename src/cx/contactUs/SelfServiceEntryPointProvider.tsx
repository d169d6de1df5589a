import { createContext, type PropsWithChildren, useContext, useMemo } from 'react';
import { FeatureControlDataType, useFeatureControl } from '@/cx/shared/useFeatureControl';

const noProductTypes: readonly string[] = [];

const SelfServiceContext = createContext({ productTypes: noProductTypes, isLoading: false });

/** Knows the products whose bookings customers can change by themselves. */
export function SelfServiceEntryPointProvider({ children }: PropsWithChildren) {
  const { data, isLoading } = useFeatureControl({
    featureControlName: 'cc/hcn/contact-us/self-service-entrypoint',
    type: FeatureControlDataType.JSON,
  });
  const selfService = useMemo(
    () => ({ productTypes: Array.isArray(data) ? data : noProductTypes, isLoading }),
    [data, isLoading],
  );
  return <SelfServiceContext value={selfService}>{children}</SelfServiceContext>;
}

export const useSelfServiceEntryPointProvider = () => useContext(SelfServiceContext).productTypes;

export const useIsSelfServiceLoading = () => useContext(SelfServiceContext).isLoading;
