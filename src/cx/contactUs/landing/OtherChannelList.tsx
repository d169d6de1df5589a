import type { ChannelMaintenance } from '@/cx/contactUs/data/contactUsData';
import { HelpIcon } from '@/kits/common/pictures/HelpIcon';
import { MailIcon } from '@/kits/common/pictures/MailIcon';
import { KZPrimitives, useKZTheme } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';
import { OtherChannelRow } from './OtherChannelRow';
import type { OtherChannelTexts } from './otherChannelTexts';

interface OtherChannelListProps {
  onPressEmailButton: () => void;
  onPressQKredovaButton: () => void;
  maintenance: ChannelMaintenance;
  /** Whether it is still open which channels work. */
  loadingContactUs: boolean;
  /** Whether a chat is being opened, which closes the other ways meanwhile. */
  isSomeSubmissionMutating: boolean;
  otherChannelCRText: OtherChannelTexts;
  handlePressHelpCenter: () => void;
}

/** The ways of contact besides the booking cards, or the way to the help center where there are none. */
export function OtherChannelList({
  onPressEmailButton,
  onPressQKredovaButton,
  maintenance,
  loadingContactUs,
  isSomeSubmissionMutating,
  otherChannelCRText: texts,
  handlePressHelpCenter,
}: OtherChannelListProps) {
  const { KZComponents } = useKZTheme();
  const icon = {
    width: KZPrimitives.KZSize.xl,
    height: KZPrimitives.KZSize.xl,
    accentColor: KZComponents.KZStyleIconInkPrimary,
  };
  const hasEmail = isWritten(texts.OtherChannelEmailTitle, 'OtherChannel_Email_Title');
  const hasQKredova = isWritten(texts.OtherChannelQKredovaTitle, 'OtherChannel_QKredova_Title');
  const isEmailOff =
    !maintenance.enableEmailAction || (loadingContactUs && !isSomeSubmissionMutating);

  return (
    <>
      {hasQKredova && (
        <OtherChannelRow
          titleText={texts.OtherChannelQKredovaTitle}
          subtitleText={texts.OtherChannelQKredovaSubTitle}
          actionText={texts.OtherChannelQKredovaCTA}
          Icon={<MailIcon {...icon} />}
          disabled={isSomeSubmissionMutating}
          isloading={loadingContactUs}
          onPress={onPressQKredovaButton}
          testID="button-copy-qkredova"
        />
      )}
      {hasEmail && (
        <OtherChannelRow
          titleText={
            isEmailOff && !loadingContactUs
              ? texts.OtherChannelEmailTitleMaintenance
              : texts.OtherChannelEmailTitle
          }
          subtitleText={texts.OtherChannelEmailSubTitle}
          actionText={texts.OtherChannelEmailCTA}
          Icon={<MailIcon {...icon} />}
          disabled={isEmailOff || isSomeSubmissionMutating}
          isloading={loadingContactUs}
          onPress={onPressEmailButton}
          testID="button-copy-email"
        />
      )}
      {!hasEmail && !hasQKredova && (
        <OtherChannelRow
          titleText={getText('cx_contactus_helpcenter_entry_point_title')}
          subtitleText={getText('cx_contactus_helpcenter_entry_point_subtitle')}
          actionText={getText('cx_contactus_helpcenter_entry_point_action_text')}
          Icon={<HelpIcon {...icon} />}
          onPress={() => handlePressHelpCenter()}
          testID="button-help-center-entrypoint"
        />
      )}
    </>
  );
}

/** Whether somebody has written the text: without one, the content service may answer with the key. */
const isWritten = (text: string | undefined, key: string) => Boolean(text) && text !== key;
