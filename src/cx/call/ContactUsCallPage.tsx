import { ScrollView, StyleSheet, View } from 'react-native';
import { connectCxPage } from '@/cx/shared/connectCxPage';
import {
  EVENT_SOURCE,
  EVENT_TYPE,
  FEATURE_CX_UNHIDE_PHONE,
  PAGE_NAME,
  USER_ACCESS,
} from '@/cx/shared/cxConstants';
import { cxTracker } from '@/cx/shared/cxTracker';
import { isStatusOffline } from '@/cx/shared/cxUtils';
import {
  actionFetchPhoneNumberVip,
  type SortableResource,
} from '@/cx/shared/helpCenterResourceActions';
import { MaintenanceBanner } from '@/cx/shared/MaintenanceBanner';
import type { CustomTrackFunction } from '@/cx/shared/trackPage';
import { type CxPageParams, type CxPageProps, withCxPage } from '@/cx/shared/withCxPage';
import { ZNKCollapsible, ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { useLatest } from '@/platform/useLatest';
import {
  type FeatureControl,
  featureControlService,
} from '@/shared/featureControl/featureControlService';
import { linkingUtils } from '@/shared/links/linkingUtils';
import type { CompatNavigation } from '@/shared/navigation/types';
import { QueryPage } from '@/shared/queries/QueryPage';
import { usePageLoad } from '@/shared/queries/usePageLoad';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { ContactUsPhoneNumberList } from './ContactUsPhoneNumberList';
import {
  actionFetchDataCallPage,
  type CallPageData,
  type PhoneNumberEntry,
} from './callPageActions';

const OUTAGE_TITLE = 'cx_contactus_title_maintenance_call_partial';
const OUTAGE_DESCRIPTION = 'cx_contactus_description_maintenance_call_partial';

const isOffline = ({ metadata }: PhoneNumberEntry) => isStatusOffline(metadata);

/** The numbers of customer service that the phone can dial. */
function CallPage({ navigation, country, lang, currency }: CxPageProps) {
  const latest = useLatest({ country, lang, currency });
  const track: CustomTrackFunction = (eventType, spec) =>
    cxTracker.trackEvent({
      type: cxTracker.TYPE,
      eventType,
      pageName: PAGE_NAME.CALLPAGE,
      ...latest.current,
      ...spec,
    });

  const page = usePageLoad(async () => {
    const feature = await featureControlService.getFeature(FEATURE_CX_UNHIDE_PHONE);
    const vipNumbers = (await actionFetchPhoneNumberVip()) ?? [];
    navigation.setParams({
      pageName: PAGE_NAME.CALLPAGE,
      title: getText('cx_contactus_other_option_call_title'),
      headerRight: null,
      customTrackFunction: track,
    } satisfies CxPageParams);
    const data = await actionFetchDataCallPage(country ?? '');
    return { feature, vipNumbers, data };
  });

  return (
    <QueryPage queries={[page]}>
      {(numbers) => <PhoneNumbers {...numbers} navigation={navigation} track={track} />}
    </QueryPage>
  );
}

interface PhoneNumbersProps {
  /** The codes of the call centre's menu, by where the page was opened from. */
  feature?: FeatureControl | null;
  vipNumbers: SortableResource[];
  data: CallPageData;
  navigation: CompatNavigation;
  track: CustomTrackFunction;
}

function PhoneNumbers({ feature, vipNumbers, data, navigation, track }: PhoneNumbersProps) {
  const once = useOpeningPress((open: () => void) => open());
  const { phoneNumberListLocal, phoneNumberListInternational } = data;

  /** The call centre's menu takes a code and the booking after the number, each after a pause. */
  function getDialledText(number: string): string {
    const code = feature?.enabled && feature.properties?.[navigation.getParam('entryPoint', '')];
    const bookingId = navigation.getParam<string | number>('bookingId');
    const isVip = vipNumbers.some(({ displayName }) => displayName === number);
    return code && bookingId && !isVip ? `${number},${code},${bookingId}` : number;
  }

  function call(number: string): void {
    track(EVENT_TYPE.CU_EVENT, {
      eventSource: EVENT_SOURCE.CLICK_PHONE_NUMBER.replace('{phoneNumber}', () => number),
    });
    linkingUtils.openTelephone(getDialledText(number));
  }

  const isPriority = navigation.getParam('userAccess') === USER_ACCESS.PRIORITY_CONTACT_US;
  const outageDescription = isPriority ? `${OUTAGE_DESCRIPTION}_priority` : OUTAGE_DESCRIPTION;
  const pageTitle = getText('cx_contactus_other_option_call_title');
  const sections = [
    { title: data.phoneNumberLocalTitle || pageTitle, numbers: phoneNumberListLocal },
    {
      title: data.phoneNumberInternationalTitle || pageTitle,
      numbers: phoneNumberListInternational,
    },
  ];

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={{ paddingBottom: ZNKUtil.getBottomInsetHeight() }}
    >
      {sections.some(({ numbers }) => numbers.some(isOffline)) && (
        <MaintenanceBanner
          titleKey={OUTAGE_TITLE}
          descriptionKey={outageDescription}
          otherChannelMaintenanceCRText={{
            [OUTAGE_TITLE]: getText(OUTAGE_TITLE),
            [outageDescription]: getText(outageDescription),
          }}
          containerStyle={styles.outage}
        />
      )}
      {data.topDisclaimer ? (
        <View style={styles.information}>
          <ZNKText variant={ZNKText.VARIANT.UI_SMALL} style={styles.informationText}>
            {data.topDisclaimer}
          </ZNKText>
        </View>
      ) : null}
      {sections.map(
        ({ title, numbers }, index) =>
          numbers.length > 0 && (
            // biome-ignore lint/suspicious/noArrayIndexKey: the two sections never move.
            <ZNKCollapsible key={index} isCollapsed={false} headerText={title}>
              <View style={styles.numbers}>
                {numbers.map((entry) => (
                  <ContactUsPhoneNumberList
                    key={entry.keyword ?? entry.number}
                    item={entry}
                    isDisabled={isOffline(entry)}
                    onPress={(number) => once(() => call(number))}
                  />
                ))}
              </View>
            </ZNKCollapsible>
          ),
      )}
      <ZNKText variant={ZNKText.VARIANT.UI_BASELINE} style={styles.end}>
        {data.bottomDisclaimer}
      </ZNKText>
    </ScrollView>
  );
}

export const ContactUsCallPage = connectCxPage(wrapScreen(withCxPage(CallPage)));

const { border, color, spacing, typography } = appResources;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  outage: {
    width: '100%',
    marginTop: 0,
    borderWidth: 0,
    borderLeftWidth: border.width.bold,
    borderLeftColor: color.uiYellowSecondary,
    borderRadius: 0,
  },
  information: {
    padding: spacing.m,
    backgroundColor: color.uiBlueLight,
    borderBottomWidth: border.width.thin,
    borderBottomColor: color.borderSubtle,
  },
  informationText: typography.weightBold,
  numbers: { paddingHorizontal: spacing.m },
  end: { padding: spacing.m, paddingTop: spacing.xs },
});
