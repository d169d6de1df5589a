import { useState } from 'react';
import { View } from 'react-native';
import {
  ContactUsCard,
  ContactUsCTA,
  ContactUsHomepage,
  ContactUsLinkButton,
  ContactUsLinkEntryPoint,
  ContactUsPhoneNumberList,
} from '@/cx/contactUs/components/contactUsComponents';
import { ShimmerBox } from '@/kits/common/motion/ShimmerBox';
import { HeadsetIcon } from '@/kits/common/pictures/HeadsetIcon';
import { getText } from '@/localisation/i18nFacade';
import { PageSample } from '../PageSample';

const doNothing = () => {};

const phoneNumbers = [
  { number: '+62 21 5550 0142', description: 'Indonesia', metadata: { status: 'Offline' } },
  { number: '+65 5550 0142', icon: '/host/pictures/flags/sg.svg', description: 'Singapore' },
];

function PhoneNumbers() {
  const [dialled, setDialled] = useState('');
  return phoneNumbers.map((item) => (
    <ContactUsPhoneNumberList
      key={item.number}
      item={item.number === dialled ? { ...item, description: '☎' } : item}
      isDisabled={Boolean(item.metadata)}
      onPress={setDialled}
    />
  ));
}

export default function ContactUsComponentsSample() {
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
