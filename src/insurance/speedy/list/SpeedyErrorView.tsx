import { ScrollView, StyleSheet, View } from 'react-native';
import { ImageOrFallback } from '@/insurance/shared/ImageOrFallback';
import { EmptySearchPicture } from '@/insurance/shared/pictures/EmptySearchPicture';
import { KZButton, KZText } from '@/kits/kz';
import { KZPrimitives } from '@/kits/kz/theme/KZPrimitives';
import { getText } from '@/localisation/i18nFacade';

interface SpeedyErrorViewProps {
  iconURL?: string;
  title?: string;
  message?: string;
  buttonLabel?: string;
  type?: string;
  onButtonClick: () => void;
  onChangeBooking: () => void;
}

/** The errors that another booking may mend. */
const BOOKING_ERRORS = [
  'InsuranceSpeedyError_InvalidBookingId',
  'InsuranceSpeedyError_ExpiredBooking',
];

/** Why no insurance can be added. */
export function SpeedyErrorView({
  iconURL,
  title,
  message,
  buttonLabel,
  type = '',
  onButtonClick,
  onChangeBooking,
}: SpeedyErrorViewProps) {
  const isOfBooking = BOOKING_ERRORS.includes(type);
  const picture = <EmptySearchPicture {...pictureSize} />;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.content}>
        {iconURL ? (
          <ImageOrFallback
            source={{ uri: iconURL }}
            fallbackComponent={picture}
            resizeMode="contain"
            style={pictureSize}
          />
        ) : (
          picture
        )}
        {title ? (
          <KZText variant="titleSmall" style={styles.text}>
            {title}
          </KZText>
        ) : null}
        {message ? (
          <KZText variant="paragraphNormal" style={styles.text}>
            {message}
          </KZText>
        ) : null}
        <View style={[styles.buttons, isOfBooking && styles.stretched]}>
          {isOfBooking && (
            <KZButton
              label={getText('ins_speedy_empty_plan_change_booking_label')}
              size="LARGE"
              stretchable
              onPress={onChangeBooking}
            />
          )}
          <KZButton
            label={buttonLabel || getText('ins_speedy_empty_plan_button_label')}
            size="LARGE"
            role={isOfBooking ? 'SECONDARY' : 'PRIMARY'}
            stretchable={isOfBooking}
            onPress={onButtonClick}
          />
        </View>
      </View>
    </ScrollView>
  );
}

const { KZSize } = KZPrimitives;

const pictureSize = { width: 120, height: 120 };

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: KZSize.lg },
  content: { width: '100%', maxWidth: 320, alignItems: 'center', gap: KZSize.md },
  text: { textAlign: 'center' },
  buttons: { alignItems: 'center', gap: KZSize.sm, marginTop: KZSize.md },
  stretched: { alignSelf: 'stretch', alignItems: 'stretch' },
});
