/*
 * Showcases the contact-us building blocks one under another, each in its own labelled sample. The
 * whole page sits under the app's shared React Query client, so a part that queries through React
 * Query finds a client in context. Most callbacks do nothing, because only the look of those parts
 * matters here. The tray is the exception: a small stateful wrapper opens it from a button, closes
 * it again and follows its scroll position, and it is mounted twice, docked and full page, with
 * separate state for each.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';
import { BookingCardListLoading } from '@/cx/contactUs/BookingCardListLoading';
import { ChannelCtaCard } from '@/cx/contactUs/ChannelCtaCard';
import { ContactUsFetchErrorView } from '@/cx/contactUs/ContactUsFetchErrorView';
import { ContactUsHelpCenterProducts } from '@/cx/contactUs/ContactUsHelpCenterProducts';
import { getWidthCard } from '@/cx/contactUs/cardSize';
import { SelfServiceEntrypoint } from '@/cx/contactUs/SelfServiceEntrypoint';
import { ContactUsBottomTray } from '@/cx/shared/ContactUsBottomTray';
import { ContactUsTrayHeader } from '@/cx/shared/ContactUsTrayHeader';
import { ServerErrorPicture } from '@/kits/common/pictures/ServerErrorPicture';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { queryClient } from '@/shared/queries/queryClient';
import { PageSample } from '../PageSample';
import { sampleTexts } from '../sampleTexts';

/**
 * One shared no-op for the callbacks whose effect is of no interest here; being at module level,
 * it keeps the same identity across renders.
 */
const doNothing = () => {};

/**
 * One flag drives both variants: a full page tray gets a sticky header, the header element itself
 * and six copies of the paragraph, enough text to make scrolling likely, while a docked tray gets
 * two copies and no header.
 */
function Tray({ isFullPage }: { isFullPage: boolean }) {
  const [isVisible, setIsVisible] = useState(false);
  // Turns true once the content has moved more than 10 down: an offset of 10 still gives false, 11
  // gives true. Only the full page header reads it.
  const [isScrolled, setIsScrolled] = useState(false);
  // Shared by the tray's own dismissal and the header's, so both ways out end in the same state.
  const close = () => setIsVisible(false);
  const { word, paragraph } = sampleTexts();
  return (
    <View style={{ height: 400 }}>
      <ZNKButton text={word} onPress={() => setIsVisible(true)} />
      <ContactUsBottomTray
        isVisible={isVisible}
        isFullPage={isFullPage}
        isStickyHeader={isFullPage}
        markTrayColor="#CDD0D1"
        onDismiss={close}
        onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 10)}
      >
        {isFullPage && (
          <ContactUsTrayHeader
            title={getText('cx_contactus_header_title_phone_number_tray')}
            subtitle={getText('cx_contactus_header_subtitle_phone_number_tray')}
            containerBackgroundColor="#FFFFFF"
            isScrolled={isScrolled}
            onDismiss={close}
          />
        )}
        <ZNKText style={{ margin: 16 }}>{paragraph.repeat(isFullPage ? 6 : 2)}</ZNKText>
      </ContactUsBottomTray>
    </View>
  );
}

export default function ContactUsPartsSamples() {
  return (
    <QueryClientProvider client={queryClient}>
      <PageSample label="ChannelCtaCard">
        <View style={{ height: 430 }}>
          <ChannelCtaCard
            title={getText('cx_contactus_cta_card_no_booking_list_title')}
            subtitle={getText('cx_contactus_cta_card_no_booking_list_subtitle')}
            width={getWidthCard()}
            imageSvg={<ServerErrorPicture width={120} height={120} />}
            onPressTopButton={doNothing}
            onPressBottomButton={doNothing}
          />
        </View>
      </PageSample>
      <PageSample label="BookingCardListLoading">
        <BookingCardListLoading />
      </PageSample>
      <PageSample label="ContactUsFetchErrorView">
        <ContactUsFetchErrorView onPressRefreshButton={doNothing} />
      </PageSample>
      <PageSample label="SelfServiceEntrypoint and ContactUsHelpCenterProducts, in a card">
        <View style={{ width: getWidthCard(), paddingVertical: 16, gap: 16 }}>
          <SelfServiceEntrypoint
            bookingId={1180420351}
            itineraryId="456"
            handleTrackSelfServiceEntryPoint={doNothing}
          />
          <ContactUsHelpCenterProducts handlePressHelpCenterProduct={doNothing} />
        </View>
      </PageSample>
      <PageSample label="ContactUsBottomTray, docked">
        <Tray isFullPage={false} />
      </PageSample>
      <PageSample label="ContactUsBottomTray, full page, with its header">
        <Tray isFullPage />
      </PageSample>
    </QueryClientProvider>
  );
}
