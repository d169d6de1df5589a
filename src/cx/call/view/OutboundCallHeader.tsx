import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { KZText } from '@/kits/kz';
import { createThemedStyles } from '@/kits/kz/theme/createThemedStyles';
import { getText } from '@/localisation/i18nFacade';
import { ZNKImage } from '@/platform/ZNKImage';
import { MinimizedCallContext } from '../MinimizedCallContext';

/** Names the call, and the product and booking that it is about. */
export function OutboundCallHeader() {
  const { productIcon, productType, bookingId } = useContext(MinimizedCallContext).state;
  const styles = useStyles();
  return (
    <View testID="frame-outbound-call-header" style={styles.header}>
      <KZText
        variant="uiLarge"
        ink="KZStyleTextInkPrimaryInvert"
        style={styles.title}
        testID="label-outbound-call-header-title"
      >
        {getText('cx_helpcenter_outbound_call_title')}
      </KZText>
      {productType || bookingId ? (
        <View testID="frame-outbound-call-product" style={styles.product}>
          <View testID="frame-outbound-call-product-type" style={styles.type}>
            {productIcon ? (
              <ZNKImage
                source={{ uri: productIcon }}
                resizeMode="cover"
                style={styles.icon}
                testID="image-outbound-call-product-type"
              />
            ) : null}
            <KZText
              ink="KZStyleTextInkPrimaryInvert"
              style={styles.text}
              testID="label-outbound-call-product-type"
            >
              {productType}
            </KZText>
          </View>
          {bookingId ? (
            <KZText
              ink="KZStyleTextInkSecondaryOncolorbgInvert"
              testID="label-outbound-call-booking-id"
            >
              {`${getText('cx_helpcenter_transaction_booking_id')} ${bookingId}`}
            </KZText>
          ) : null}
        </View>
      ) : null}
    </View>
  );
}

const useStyles = createThemedStyles((tokens, { KZBorder, KZRadius, KZSize }) =>
  StyleSheet.create({
    header: { alignItems: 'center', padding: KZSize.md, rowGap: KZSize.sm },
    /** Beside it stands the button that hides the call. */
    title: { marginHorizontal: KZSize.xl, textAlign: 'center' },
    product: {
      alignSelf: 'stretch',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: KZSize.sm,
      paddingHorizontal: KZSize.lg,
      paddingVertical: KZSize.md,
      borderWidth: KZBorder.width.thick,
      borderColor: tokens.KZStyleLineBordercolorBoldInvert,
      borderRadius: KZRadius.md,
    },
    type: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: KZSize.xs },
    icon: { width: 16, height: 16 },
    text: { flexShrink: 1 },
  }),
);
