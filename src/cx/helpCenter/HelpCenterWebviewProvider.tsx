import { createContext, type PropsWithChildren, useContext, useMemo, useState } from 'react';
import { FeatureControlDataType, useFeatureControl } from '@/cx/shared/useFeatureControl';

interface HelpCenterMode {
  /** Whether the help center shows its web pages in place of its own screens. */
  enable: boolean;
  isLoading: boolean;
}

export const HelpCenterWebviewProviderContext = createContext<HelpCenterMode>({
  enable: true,
  isLoading: true,
});

export const useHelpCenterProvider = () => useContext(HelpCenterWebviewProviderContext);

/** Asks once, for all screens of a root, which of its two forms the help center has. */
export function HelpCenterWebviewProvider({ children }: PropsWithChildren) {
  const { data, isLoading } = useFeatureControl<boolean>({
    featureControlName: 'cc/hcn/contact-us/enable-help-center-web-view',
    type: FeatureControlDataType.BOOLEAN,
  });
  // A later answer, which another root may ask for, would tear down the page that the customer reads.
  const [enable, setEnable] = useState<boolean>();
  if (enable === undefined && !isLoading) setEnable(data === true);

  const mode = useMemo(
    () => ({ enable: enable === true, isLoading: enable === undefined }),
    [enable],
  );
  return (
    <HelpCenterWebviewProviderContext value={mode}>{children}</HelpCenterWebviewProviderContext>
  );
}
