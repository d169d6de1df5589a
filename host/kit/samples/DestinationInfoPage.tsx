/*
 * Renders the destination info page outside a real navigator. The page takes its input from
 * navigation parameters, so the sample builds a parameter record under the page's own constant
 * keys and hands it over through a minimal navigation object that has getParam and nothing else.
 */
import { StyleSheet, View } from 'react-native';
import type { CompatNavigation, RouteParams } from '@/shared/navigation/types';
import {
  type DestinationInfoItem,
  DestinationInfoPage,
} from '@/vacation/lists/info/DestinationInfoPage';
import {
  NAVIGATION_PARAM_VACATION_DESTINATION_INFO_PAGE_DATA as DATA,
  NAVIGATION_PARAM_VACATION_DESTINATION_INFO_PAGE_TRACKING_PARAMS as TRACKING_PARAMS,
  NAVIGATION_PARAM_VACATION_DESTINATION_INFO_PAGE_TYPE as TYPE,
} from '@/vacation/shared/vacationConstants';
import { PageSample } from '../PageSample';
import { sampleTexts } from '../sampleTexts';

/**
 * A function rather than a constant, so that sampleTexts is read at each render and not once at
 * import. The entries differ on purpose in shape: a description with an HTML link, one without a
 * deepLink, and one with the sample texts.
 */
const getItems = (): DestinationInfoItem[] => [
  {
    identity: 'airport-train',
    image: '/host/pictures/guide.jpg',
    title: 'Airport train',
    description:
      'From the airport to the centre in 46 minutes, twice an hour between five in the morning and eleven at night. Children below the age of three travel free on a lap. The platform is below terminal 3, and the other terminals have a free shuttle. See <a href="https://en.wikivoyage.org/wiki/Jakarta">more about Jakarta</a>.',
    deepLink: 'quorvanta://airport-transport',
  },
  {
    identity: 'bus',
    image: '/host/pictures/city.jpg',
    title: 'Bus',
    description: 'Pay with a card, not in cash.',
  },
  {
    identity: 'taxi',
    image: '/host/pictures/missing.jpg',
    title: sampleTexts().line,
    description: sampleTexts().paragraph,
    deepLink: 'quorvanta://vehicle-rental',
  },
];

/** No screen leads to this page yet. */
export default function DestinationInfoPageSamples() {
  const params: RouteParams = {
    [DATA]: getItems(),
    [TYPE]: 'getting-around',
    [TRACKING_PARAMS]: { geoId: '101', geoName: 'jakarta', pageName: 'destination page' },
  };
  // The fallback is used just for null or undefined, so a stored empty string, 0 or false would be
  // returned as it is.
  const getParam = (name: string, otherwise: unknown) => params[name] ?? otherwise;
  return (
    <PageSample label="ways to get around">
      <View style={styles.page}>
        <DestinationInfoPage navigation={{ getParam } as CompatNavigation} />
      </View>
    </PageSample>
  );
}

/**
 * Gives the page a fixed height, since the surrounding sample is not a full screen.
 */
const styles = StyleSheet.create({ page: { height: 560 } });
