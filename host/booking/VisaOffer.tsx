/*
 * Registers a small application that opens the booking form for one fixed visa. Its only screen is
 * an offer page that goes straight on to the form when it appears and has a button to open it
 * again. The product, provider, price and owner are handed over through a BookingAccessor.
 */
import { useEffect } from 'react';
import { AppRegistry, StyleSheet, View } from 'react-native';
import {
  BookingAccessor,
  BookingProductSpec,
  PRODUCT_TYPE,
  VisaBookingProvider,
} from '@/booking-form/StandardizedBookingForm';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { FeatureRoot } from '@/roots/FeatureRoot';
import type { RootInitialProps, ScreenMap } from '@/shared/navigation/types';

/** Does what the application's own visa search does with the chosen visa. */
function openBookingForm(): void {
  const spec = new BookingProductSpec();
  spec.type = PRODUCT_TYPE.VISA;
  spec.visaBookingPageProductSpec = { country: 'JP', visaId: 'JP-TOURIST-SINGLE' };

  // Everything is set before navigate is called, so the accessor is complete when the form opens.
  // A new accessor is made each time, so nothing is carried over from an earlier booking.
  const accessor = new BookingAccessor();
  accessor.setProductSpec(spec);
  accessor.setBookingProvider(new VisaBookingProvider());
  accessor.setSelectedPrice(750_000, 'IDR');
  accessor.setTrackingSpec(PRODUCT_TYPE.VISA);
  accessor.setOwner(PRODUCT_TYPE.VISA);
  accessor.navigate();
}

/** The page to which the way back from the form leads. */
function VisaOffer() {
  // The empty list makes this run once, when the page is mounted. Coming back to the page while it
  // is still mounted does not open the form again; the button does.
  useEffect(openBookingForm, []);
  return (
    <View style={styles.page}>
      <ZNKText variant="title-1">Tourist visa for Japan</ZNKText>
      <ZNKButton text="Book this visa" onPress={openBookingForm} />
    </View>
  );
}

VisaOffer.navigationOptions = { title: 'Visa' };

/**
 * Used both as the key of the screen and as the first route, which have to be the same.
 */
const OFFER = 'Visa/Offer';
const screens: ScreenMap = { [OFFER]: VisaOffer };

const BookingSample = (initialProps: RootInitialProps) => (
  <FeatureRoot
    initialProps={initialProps}
    screens={screens}
    getFirstRoute={() => ({ routeName: OFFER })}
  />
);

// The host has to start the application under exactly this name.
AppRegistry.registerComponent('booking', () => BookingSample);

const styles = StyleSheet.create({ page: { padding: 16, gap: 16 } });
