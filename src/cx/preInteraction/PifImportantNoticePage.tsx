import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ContactUsCTA } from '@/cx/contactUs/components/ContactUsCTA';
import {
  MerchandisingParamsReplacer,
  type ReplacedMerchandising,
} from '@/cx/merchandising/MerchandisingParamsReplacer';
import { connectCxPage } from '@/cx/shared/connectCxPage';
import { DEEPLINK_CONTACTUS } from '@/cx/shared/cxConstants';
import { withCxPage } from '@/cx/shared/withCxPage';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { NativeMerchandisingView } from '@/merchandising/NativeMerchandisingView';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { FullScreenLoading } from '@/shared/pageState/FullScreenLoading';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { fetchNoticeBlocks, type NoticeBlocks } from './noticeBlocks';

const showMerchandising = ({ props }: ReplacedMerchandising) =>
  props && <NativeMerchandisingView {...props} />;

/** What customers should know before they write to customer service, and the way on. */
function ImportantNoticePage() {
  const [blocks, setBlocks] = useState<NoticeBlocks>();
  useEffect(() => {
    let isShown = true;
    fetchNoticeBlocks().then((answer) => {
      if (isShown) setBlocks(answer);
    });
    return () => {
      isShown = false;
    };
  }, []);
  if (!blocks) return <FullScreenLoading />;

  const { importantNotice, findMoreHelp, callToAction } = blocks;
  return (
    <ScrollView style={styles.page}>
      <MerchandisingParamsReplacer {...importantNotice} sectionsPerPage={2}>
        {showMerchandising}
      </MerchandisingParamsReplacer>
      <MerchandisingParamsReplacer {...findMoreHelp}>
        {showMerchandising}
      </MerchandisingParamsReplacer>
      {callToAction.isEnabled ? (
        <MerchandisingParamsReplacer {...callToAction} forceReplaceParams>
          {(block) => (block.hasFailed ? <ContactUsBlock /> : showMerchandising(block))}
        </MerchandisingParamsReplacer>
      ) : (
        <ContactUsBlock />
      )}
    </ScrollView>
  );
}

const ContactUsBlock = () => (
  <View style={styles.callToAction}>
    <ContactUsCTA
      title={getText('cx_pif_contact_us_cta_title')}
      buttonText={getText('cx_pif_contact_us_cta_button_text')}
      onPress={() => deepLinkOpener.openURL(DEEPLINK_CONTACTUS)}
    />
  </View>
);

const header = { getFirstParams: () => ({ title: getText('cx_pif_contact_us_page_title') }) };

export const PifImportantNoticePage = connectCxPage(
  wrapScreen(withCxPage(ImportantNoticePage, header)),
);

const styles = StyleSheet.create({
  page: { backgroundColor: appResources.color.uiLightPrimary },
  callToAction: { marginBottom: appResources.spacing.s, backgroundColor: 'white' },
});
