import { useState } from 'react';
import { useProductBanner } from '@/insurance/product-form/InsuranceProductBanner';
import { InsuranceEmptyState } from '@/insurance/shared/InsuranceEmptyState';
import { LANDING_PAGE_TYPE } from '@/insurance/shared/insuranceConstants';
import { NoPolicyPicture } from '@/insurance/shared/pictures/NoPolicyPicture';
import { getText } from '@/localisation/i18nFacade';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { QueryPage } from '@/shared/queries/QueryPage';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { TermLifeFormV2Page } from './TermLifeFormV2Page';
import { TermLifePageTracking } from './TermLifePageTracking';
import { useTermLifeOffer } from './useTermLifeOffer';

/** Sells term life on a single page. */
function TermLifeForm({ navigation }: NavigationProps) {
  const [tracking] = useState(() => new TermLifePageTracking());
  const offer = useTermLifeOffer({
    onLoaded: ({ first }) => first && tracking.trackLoadSuccess(),
    onFailed: () => tracking.trackLoadError(),
    onClosed: () => tracking.trackBackButton(),
  });
  return (
    <QueryPage queries={[offer, useProductBanner(LANDING_PAGE_TYPE.TERM_LIFE_BANNER_V2)]}>
      {({ first, ...offered }) =>
        first ? (
          <TermLifeFormV2Page
            {...offered}
            first={first}
            navigation={navigation}
            tracking={tracking}
          />
        ) : (
          <InsuranceEmptyState
            Picture={NoPolicyPicture}
            title={getText('ins_term_life_new_empty_plan')}
          />
        )
      }
    </QueryPage>
  );
}

export const InsuranceTermLifeFormV2 = Object.assign(wrapScreen(TermLifeForm), {
  navigationOptions: () => ({ title: getText('ins_fwd_life_page_title') }),
  trackedParams: ['productType'],
});
