import { StyleSheet, View } from 'react-native';
import { KZPrimitives, KZText } from '@/kits/kz';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { DrawnLater } from '@/platform/DrawnLater';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { OtherChannelList } from './OtherChannelList';
import type { ContactUsLanding } from './useContactUsLandingPage';

/** The only country whose customers are told of its consumer protection office. */
const COMPLAINTS_COUNTRY = 'id';

/** What a customer can do besides the booking cards. */
export function OtherChannelsPanel({ landing }: { landing: ContactUsLanding }) {
  const { isEmailHidden, isSomeSubmissionMutating, complaintsText } = landing;
  const isComplaintsCountry = UserProviderModule.getCountry()?.toLowerCase() === COMPLAINTS_COUNTRY;
  return (
    <View style={styles.panel}>
      <DrawnLater>
        <View style={styles.texts}>
          <KZText variant="titleSmall">
            {getText(
              isEmailHidden
                ? 'cx_contactus_other_channels_help_center'
                : 'cx_contactus_other_channels_title',
            )}
          </KZText>
          {!isEmailHidden && (
            <KZText ink="KZStyleTextInkSecondary">
              {getText('cx_contactus_other_channels_subtitle')}
            </KZText>
          )}
        </View>
        <OtherChannelList
          onPressEmailButton={landing.handleCopyEmail}
          onPressQKredovaButton={landing.handleCopyQKredovaEmail}
          maintenance={landing.maintenance}
          loadingContactUs={landing.loadingContactUs || isSomeSubmissionMutating}
          isSomeSubmissionMutating={isSomeSubmissionMutating}
          otherChannelCRText={landing.otherChannelCRText}
          handlePressHelpCenter={landing.handlePressHelpCenter}
        />
        {isComplaintsCountry && complaintsText ? (
          <View style={styles.texts}>
            <KZText
              variant="paragraphSmall"
              ink="KZStyleTextInkSecondary"
              style={styles.complaints}
            >
              {complaintsText}
            </KZText>
          </View>
        ) : null}
      </DrawnLater>
    </View>
  );
}

const { KZRadius, KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    marginTop: -KZSize.lg,
    borderTopLeftRadius: KZRadius.lg,
    borderTopRightRadius: KZRadius.lg,
    backgroundColor: appResources.color.lightPrimary,
  },
  texts: { gap: KZSize.xs, padding: KZSize.lg },
  complaints: { textAlign: 'center' },
});
