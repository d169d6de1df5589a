import { useState } from 'react';
import { FlatList, type ListRenderItem, StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import type { CompatNavigation, NavigationOptionsArgument } from '@/shared/navigation/types';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { VacationTrackingHandler } from '@/vacation/shared/VacationTrackingHandler';
import {
  NAVIGATION_PARAM_VACATION_DESTINATION_INFO_PAGE_DATA,
  NAVIGATION_PARAM_VACATION_DESTINATION_INFO_PAGE_TITLE,
  NAVIGATION_PARAM_VACATION_DESTINATION_INFO_PAGE_TRACKING_PARAMS,
  NAVIGATION_PARAM_VACATION_DESTINATION_INFO_PAGE_TYPE,
} from '@/vacation/shared/vacationConstants';
import {
  type CommonTrackingParams,
  TRIGGER_GENERAL_INFO_PAGE,
  vacationEventClickAccordionGeneralInfo,
  vacationEventClickAttributionLink,
  vacationEventClickBookButton,
  vacationEventCollapseGeneralInfo,
  vacationEventExpandGeneralInfo,
  vacationEventSeenBookButton,
} from '@/vacation/shared/vacationTrackingEvents';
import { GeneralInfoAccordionItem } from './GeneralInfoAccordionItem';

export interface DestinationInfoItem {
  /** Of the icon. */
  image?: string;
  title: string;
  /** May hold markup. */
  description: string;
  /** Where it can be booked. */
  deepLink?: string;
  identity: string;
}

const { trackEvent } = VacationTrackingHandler;

/** What is good to know about a place, such as how to get around. Whoever opens the page brings all of it. */
export function DestinationInfoPage({ navigation }: NavigationProps) {
  const [items] = useState(() =>
    navigation.getParam<DestinationInfoItem[]>(
      NAVIGATION_PARAM_VACATION_DESTINATION_INFO_PAGE_DATA,
      [],
    ),
  );
  const renderItem: ListRenderItem<DestinationInfoItem> = ({ item }) => (
    <TrackedItem item={item} navigation={navigation} />
  );
  return (
    <FlatList
      data={items}
      keyExtractor={({ identity }, index) => `${index}-${identity}`}
      renderItem={renderItem}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

function TrackedItem({
  item: { identity, ...item },
  navigation,
}: {
  item: DestinationInfoItem;
  navigation: Pick<CompatNavigation, 'getParam'>;
}) {
  const { deepLink } = item;
  const getPlace = () =>
    navigation.getParam<CommonTrackingParams>(
      NAVIGATION_PARAM_VACATION_DESTINATION_INFO_PAGE_TRACKING_PARAMS,
      {},
    );
  const describe = () => ({
    ...getPlace(),
    pageName: TRIGGER_GENERAL_INFO_PAGE,
    type: navigation.getParam(NAVIGATION_PARAM_VACATION_DESTINATION_INFO_PAGE_TYPE, ''),
    identity,
  });
  const reportBookButton = (type: 'icon' | 'button') => {
    if (deepLink) trackEvent(vacationEventSeenBookButton({ ...getPlace(), type, identity }));
  };
  return (
    <GeneralInfoAccordionItem
      {...item}
      onDidMount={() => reportBookButton('icon')}
      onAccordionExpand={() => {
        reportBookButton('button');
        trackEvent(vacationEventClickAccordionGeneralInfo(describe()));
      }}
      onDescriptionCollapseStateChanged={(isCollapsed) => {
        const report = isCollapsed
          ? vacationEventCollapseGeneralInfo
          : vacationEventExpandGeneralInfo;
        trackEvent(report(describe()));
      }}
      onLinkPress={(link) => trackEvent(vacationEventClickAttributionLink({ ...getPlace(), link }))}
      onBookButtonPress={() => {
        if (deepLink) {
          trackEvent(vacationEventClickBookButton({ ...getPlace(), link: deepLink, identity }));
        }
      }}
    />
  );
}

DestinationInfoPage.navigationOptions = ({ navigation }: NavigationOptionsArgument) => ({
  title: navigation.getParam<string>(NAVIGATION_PARAM_VACATION_DESTINATION_INFO_PAGE_TITLE),
});

export const VacationDestinationInfoScreen = wrapScreen(DestinationInfoPage);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: color.uiLightStain },
  content: { gap: spacing.s, padding: spacing.m },
});
