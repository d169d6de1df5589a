import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Form } from '@/form-kit/Form';
import { useProductBanner } from '@/insurance/product-form/InsuranceProductBanner';
import {
  FLIGHT_COUNTRY_GROUP,
  FLIGHT_PRODUCT_SUB_TYPE,
  LANDING_PAGE_TYPE,
  PRODUCT_TYPE,
} from '@/insurance/shared/insuranceConstants';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { InsuranceProductSpec } from '@/insurance/shared/insuranceSpecs';
import type { SearchFormRequest } from '@/insurance/shared/searchFormRequest';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { QueryPage } from '@/shared/queries/QueryPage';
import { usePageLoad } from '@/shared/queries/usePageLoad';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { InternationalForm } from './countries/InternationalForm';
import { InsuranceTravelSearchTracking } from './InsuranceTravelSearchTracking';
import { TravelSearchPage } from './TravelSearchPage';
import { fetchProductForm } from './travelForms';
import { getTripSpec, type TravelSearch } from './travelSearch';
import { TravelCommonForm } from './trip/TravelCommonForm';

const request: SearchFormRequest = {
  productType: PRODUCT_TYPE.FLIGHT,
  productSubType: FLIGHT_PRODUCT_SUB_TYPE.FLIGHT_SINGLE_TRIP,
  countryGroup: FLIGHT_COUNTRY_GROUP.SCHENGEN,
};

/** The search for one trip to countries of the Schengen area. */
function SchengenForm({ navigation }: NavigationProps) {
  const [tracking] = useState(() => new InsuranceTravelSearchTracking());
  const banner = useProductBanner(LANDING_PAGE_TYPE.FLIGHT_SCHENGEN_BANNER);
  const fetchForm = useInsuranceRequest(fetchProductForm);
  const query = usePageLoad(() => fetchForm(request), {
    onLoaded: () => tracking.trackLoadSuccess(navigation),
    onFailed: () => tracking.trackLoadError(navigation),
  });

  return (
    <QueryPage queries={[query, banner]}>
      {(singleTrip) => (
        <TravelSearchPage
          navigation={navigation}
          banner={LANDING_PAGE_TYPE.FLIGHT_SCHENGEN_BANNER}
          tracking={tracking}
          getSpec={getSpec}
        >
          <View style={styles.fields}>
            <Form name="singleTrip">
              <InternationalForm
                international={singleTrip.international ?? {}}
                linkedCountry={navigation.getParam('country')}
              />
            </Form>
            <TravelCommonForm
              forms={{ singleTrip }}
              type="FLIGHT_SINGLE_TRIP"
              area="INTERNATIONAL"
              travelerMessage={singleTrip.international?.travelersHelperText}
            />
          </View>
        </TravelSearchPage>
      )}
    </QueryPage>
  );
}

const getSpec = (search: TravelSearch): InsuranceProductSpec => ({
  productType: PRODUCT_TYPE.FLIGHT,
  productSubType: FLIGHT_PRODUCT_SUB_TYPE.FLIGHT_SINGLE_TRIP,
  insuranceSpecFlight: {
    countryGroup: FLIGHT_COUNTRY_GROUP.SCHENGEN,
    ...getTripSpec(search),
    isInternational: true,
  },
});

export const InsuranceFlightSchengenForm = Object.assign(wrapScreen(SchengenForm), {
  navigationOptions: () => ({ title: getText('ins_flight_schengen_cti_title') }),
});

const { spacing } = appResources;

const styles = StyleSheet.create({ fields: { gap: spacing.s, paddingHorizontal: spacing.m } });
