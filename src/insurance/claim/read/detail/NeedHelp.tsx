import { StyleSheet, View } from 'react-native';
import { CertificateRow } from '@/insurance/certificate/CertificateRow';
import { InsuranceContactUsButton } from '@/insurance/certificate/sections/InsuranceContactUsButton';
import { HelpIcon } from '@/kits/common/pictures/HelpIcon';
import { ZNKCardView, ZNKCollapsible, ZNKHtmlText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';

/** Where else an answer may be found, folded away at first. */
export const NeedHelp = ({ bookingId }: { bookingId?: string }) => (
  <ZNKCardView>
    <ZNKCollapsible headerText={getText('ins_claim_detail_need_help')}>
      <CertificateRow
        Icon={HelpIcon}
        title="ins_claim_detail_help_center"
        onPress={() => deepLinkOpener.openURL('quorvanta://help/insurance')}
      >
        <ZNKHtmlText
          htmlText={getText('ins_claim_detail_help_center_subtitle')}
          addLineBreaks={false}
          style={styles.subtitle}
        />
      </CertificateRow>
      <View style={styles.divider} />
      <InsuranceContactUsButton bookingId={bookingId} />
    </ZNKCollapsible>
  </ZNKCardView>
);

const { border, color, typography } = appResources;

const styles = StyleSheet.create({
  subtitle: { ...typography.uiTiny, color: color.uiDarkSecondary },
  divider: { height: border.width.thin, marginLeft: 40, backgroundColor: color.uiLightSecondary },
});
