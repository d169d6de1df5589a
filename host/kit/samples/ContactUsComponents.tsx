/*
 * Shows the contact components one by one on parts of a page, most with handlers that do nothing.
 * The phone numbers are the exception, as they keep the number that was pressed. Texts come in two
 * ways: some are looked up here with getText, others are passed as keys, for which PageSample
 * supplies the lookup.
 */
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import {
  ContactUsCard,
  ContactUsCTA,
  ContactUsHomepage,
  ContactUsLinkButton,
  ContactUsLinkEntryPoint,
  ContactUsMain,
  ContactUsPhoneNumberList,
} from '@/cx/contactUs/components/contactUsComponents';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { HeadsetIcon } from '@/kits/common/pictures/HeadsetIcon';
import { getText } from '@/localisation/i18nFacade';
import { PageSample } from '../PageSample';

const doNothing = () => {};

/**
 * The number serves as React key and as the mark of the pressed entry, so it has to be unique.
 */
const phoneNumbers = [
  { number: '+62 21 5550 0142', description: 'Indonesia', metadata: { status: 'Offline' } },
  { number: '+65 5550 0142', icon: '/host/pictures/flags/sg.svg', description: 'Singapore' },
];

/**
 * An entry with metadata is disabled, whatever its status says: the first one is, the second
 * isn't.
 */
function PhoneNumbers() {
  // Empty at first, which equals no number, so both entries begin with their own description.
  const [dialled, setDialled] = useState('');
  // The pressed entry is copied with a new description, which leaves the shared phoneNumbers as
  // they were.
  return phoneNumbers.map((item) => (
    <ContactUsPhoneNumberList
      key={item.number}
      item={item.number === dialled ? { ...item, description: '☎' } : item}
      isDisabled={Boolean(item.metadata)}
      onPress={setDialled}
    />
  ));
}

/**
 * Props that the three ContactUsMain samples share. The texts are looked up when the module loads,
 * so they stay in the language that was set by then.
 */
const main: ComponentProps<typeof ContactUsMain> = {
  contactUsImage: { uri: '/host/pictures/survey.svg' },
  title: getText('cx_helpcenter_contact_us_entry_point_title'),
  subtitle: getText('cx_helpcenter_contact_us_link_sub_title'),
  description: [
    getText('cx_helpcenter_contact_us_link_title'),
    getText('cx_contactus_error_non_login_subtitle'),
  ],
  iconCheckmark: <CheckIcon width={12} height={12} accentColor="white" />,
  onPressButton: doNothing,
  // The handler is taken out of the option and passed as onPress after the spread, so it wins over
  // an onPress in the option itself. Titles serve as keys and must differ.
  renderButton: ({ handlePress, ...option }) => (
    <ContactUsCard key={option.title} {...option} onPress={handlePress} />
  ),
};

const merchandisingCTAData = {
  isEnabled: true,
  props: {
    storefront: 'cx',
    pageName: 'help-chat',
    pageNameVIP: 'help-chat',
    params: { channelId: 'support-7100' },
  },
};

export default function ContactUsComponentsSample() {
  // The base of both cards. Title and subtitle are text keys here, while snackbarMessage below is
  // passed as a text already looked up.
  const card = {
    icon: <HeadsetIcon />,
    title: 'cx_contactus_vip_other_option_call_title',
    subtitle: 'cx_contactus_vip_other_option_call_subtitle',
    onPress: doNothing,
  };
  return (
    <>
      <PageSample label="ContactUsCard, with a booking and for a priority customer">
        <ContactUsCard {...card} />
        <ContactUsCard
          {...card}
          isQuorvantaPriority
          bookingId="1180420351"
          snackbarMessage={getText('cx_contactus_email_success_copied_title')}
        />
      </PageSample>
      <PageSample label="ContactUsHomepage">
        <ContactUsHomepage onPress={doNothing} />
      </PageSample>
      <PageSample label="ContactUsLinkButton">
        <ContactUsLinkButton onPress={doNothing} />
      </PageSample>
      <PageSample label="ContactUsLinkEntryPoint">
        <ContactUsLinkEntryPoint
          title={getText('cx_helpcenter_contact_us_entry_point_title')}
          linkText={getText('cx_helpcenter_contact_us_entry_point_button')}
          onPress={doNothing}
        />
      </PageSample>
      <PageSample label="ContactUsCTA">
        <ContactUsCTA
          title={getText('cx_helpcenter_contact_us_entry_point_title')}
          buttonText={getText('cx_helpcenter_contact_us_entry_point_button')}
          onPress={doNothing}
        />
      </PageSample>
      <PageSample label="ContactUsMain">
        <ContactUsMain {...main} buttonTextSmartKey="cx_pif_contact_us_cta_button_text" />
      </PageSample>
      <PageSample label="ContactUsMain for a priority customer, without and with merchandising">
        <ContactUsMain {...main} isQuorvantaPriority bookingId="1180420351" />
        <ContactUsMain {...main} isQuorvantaPriority merchandisingCTAData={merchandisingCTAData} />
      </PageSample>
      <PageSample label="ContactUsPhoneNumberList, offline and online">
        <PhoneNumbers />
      </PageSample>
      <PageSample label="ShimmerBox, wide, round and narrow">
        <View style={{ flexDirection: 'row' }}>
          <ShimmerBox width={200} height={40} />
          <ShimmerBox width={40} height={40} borderRadius={20} />
          <ShimmerBox width={40} height={40} />
        </View>
      </PageSample>
    </>
  );
}
