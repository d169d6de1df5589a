import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PhoneNumberData } from '@/cx/contactUs/data/contactUsData';
import { UnavailableLabel } from '@/cx/contactUs/landing/UnavailableLabel';
import { sorvaneColors } from '@/cx/shared/sorvaneColors';
import { PhoneIcon } from '@/kits/common/pictures/PhoneIcon';
import { KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { ZNKImage, ZNKLoadingIndicator, ZNKTouchableWrapper } from '@/kits/znk';
import { untilOpened } from '@/platform/taps/openOnce';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import type { HandleCall } from './usePhoneNumberListTray';

interface PhoneNumberItemProps {
  item: PhoneNumberData;
  isShowFlag: boolean;
  isLastIndex: boolean;
  isOffline: boolean;
  handleCall: HandleCall;
  /** The position of the number in its section. */
  index: number;
}

/** A number that a press calls. */
export function PhoneNumberItem({
  item: { phoneNumber, description, keyword, notes, phoneIconUrl },
  isShowFlag,
  isLastIndex,
  isOffline,
  handleCall,
  index,
}: PhoneNumberItemProps) {
  const { KZComponents } = useKZTheme();
  const [isCalling, setIsCalling] = useState(false);

  const call = useOneAtATime(async () => {
    setIsCalling(true);
    await handleCall({ phoneNumber, keyword, description });
    setIsCalling(false);
    // A quick answer comes before the second tap of a double tap, and the dialler after it.
    await untilOpened();
  });

  return (
    <ZNKTouchableWrapper
      disabled={isOffline || isCalling}
      onPress={call}
      accessibilityState={{ busy: isCalling }}
      testID={`button-call-phone-${index}`}
    >
      <View
        style={[
          styles.row,
          !isLastIndex && {
            borderBottomWidth: KZStroke.sm,
            borderBottomColor: KZComponents.KZStyleLineBordercolorSubtle,
          },
          isOffline && { backgroundColor: KZComponents.KZStyleSurfaceBgcolorDisabled },
        ]}
      >
        {isShowFlag && phoneIconUrl ? (
          <ZNKImage
            source={{ uri: phoneIconUrl }}
            style={styles.flag}
            testID="image-icon-call-phone"
          />
        ) : null}
        <View style={styles.texts}>
          {description ? (
            <KZText
              variant="uiSmall"
              ink={isOffline ? 'KZStyleTextInkMuted' : 'KZStyleTextInkPrimary'}
              numberOfLines={5}
              testID="label-title-call-phone"
            >
              {description}
            </KZText>
          ) : null}
          <KZText
            variant="uiLarge"
            ink={isOffline ? 'KZStyleTextInkMuted' : 'KZStyleTextInkAction'}
            testID="label-number-call-phone"
          >
            {phoneNumber}
          </KZText>
          {notes ? (
            <KZText variant="uiSmallLi" ink="KZStyleTextInkSecondary">
              {notes}
            </KZText>
          ) : null}
        </View>
        {isOffline && <UnavailableLabel />}
        {isCalling && <ZNKLoadingIndicator color={sorvaneColors.sorvanePrimaryColor} />}
        {!isOffline && !isCalling && <PhoneIcon accentColor={KZComponents.KZStyleIconInkAction} />}
      </View>
    </ZNKTouchableWrapper>
  );
}

const { KZSize, KZStroke } = KZPrimitives;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: KZSize.md, padding: KZSize.md },
  flag: { width: 24, height: 24 },
  texts: { flex: 1, gap: 2 },
});
