import type { PropsWithChildren } from 'react';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { TelemarketingBackConfirmation } from './TelemarketingBackConfirmation';
import { TelemarketingEntryButton } from './TelemarketingEntryButton';
import { TelemarketingSuccessTray } from './TelemarketingSuccessTray';
import type { PageIdentifier } from './telemarketingPageConstants';

interface CallOfferFrameProps extends NavigationProps {
  pageIdentifier: PageIdentifier;
  isOffered: boolean;
  /** In place of the title that its kind of page has. */
  title?: string;
}

/** Stands around the plans for a search, and offers a call to who looks at them or leaves them. */
export function CallOfferFrame({
  pageIdentifier,
  isOffered,
  title,
  navigation,
  children,
}: PropsWithChildren<CallOfferFrameProps>) {
  const spec = navigation.getParam<InsuranceProductSpec | undefined>('insuranceProductSpec');
  return (
    <TelemarketingBackConfirmation
      pageIdentifier={pageIdentifier}
      overrideBackButton={isOffered}
      title={title}
      navigation={navigation}
      insuranceProductSpec={{ ...spec, productType: navigation.getParam('productType') }}
    >
      {children}
      {isOffered && (
        <>
          <TelemarketingEntryButton insuranceProductSpec={spec} />
          <TelemarketingSuccessTray />
        </>
      )}
    </TelemarketingBackConfirmation>
  );
}
