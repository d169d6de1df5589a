import { useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ROUTE_INSURANCE_SPEEDY_LIST } from '@/insurance/root/insuranceRouteNames';
import { SPEEDY_CHANNEL_TYPE } from '@/insurance/shared/insuranceConstants';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import type { SpeedyBookingOption } from '@/insurance/shared/speedyAnswers';
import { fetchChangeInfo } from '@/insurance/shared/speedyCheckoutActions';
import { useQuery } from '@/insurance/shared/useQuery';
import { inert } from '@/kits/common/inert';
import { ShownOnly } from '@/kits/common/press/ShownOnly';
import {
  ZNKButton,
  ZNKLoadingIndicator,
  ZNKRadioButton,
  ZNKText,
  ZNKTouchableWrapper,
} from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { BottomSheet } from '@/shared/modals/BottomSheet';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import { FullScreenError } from '@/shared/pageState/FullScreenError';
import { useSpeedyRouteParams } from './useSpeedyRouteParams';

interface SpeedyChangeBookingTrayProps {
  isVisible: boolean;
  onClose: () => void;
  /** Of the booking that the insurance is added to now. */
  bookingId: string;
}

const getId = ({ agentBookingId }: SpeedyBookingOption) => String(agentBookingId);

/** Offers the insurance for another booking of the same product. */
export function SpeedyChangeBookingTray({
  isVisible,
  onClose,
  bookingId,
}: SpeedyChangeBookingTrayProps) {
  const navigation = useNavigationCompat();
  const { productType } = useSpeedyRouteParams();
  const { height } = useWindowDimensions();
  const [chosenId, setChosenId] = useState('');
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (wasVisible !== isVisible) {
    setWasVisible(isVisible);
    if (isVisible) setChosenId('');
  }
  const { data, error, retry } = useQuery(
    ['speedy-change-booking', { productType }],
    useInsuranceRequest(fetchChangeInfo),
    {
      enabled: isVisible,
      // Whoever has chosen from the last answer keeps that choice.
      onSuccess: () => setChosenId((chosen) => chosen || bookingId),
    },
  );
  const bookings = data?.bookingList ?? [];

  const select = () => {
    onClose();
    const params = {
      bookingid: chosenId,
      channelType: SPEEDY_CHANNEL_TYPE.WITH_CONTEXT,
      producttype: productType,
    };
    navigation.reset({ index: 0, routes: [{ name: ROUTE_INSURANCE_SPEEDY_LIST, params }] });
  };

  return (
    <BottomSheet variant="tray" isVisible={isVisible} onClose={onClose} title={data?.title}>
      {data ? (
        <FlatList
          accessibilityRole="radiogroup"
          data={bookings}
          extraData={chosenId}
          keyExtractor={getId}
          renderItem={({ item }) => (
            <BookingRow
              booking={item}
              isChosen={getId(item) === chosenId}
              onPress={() => setChosenId(getId(item))}
            />
          )}
          style={styles.list}
        />
      ) : (
        <View style={[styles.place, { minHeight: height / 2 }]}>
          {error ? (
            <FullScreenError error={error} retry={retry} style={[styles.failure, failureSpace()]} />
          ) : (
            <ZNKLoadingIndicator />
          )}
        </View>
      )}
      {bookings.length > 0 && (
        <View
          style={[styles.footer, { paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight() }]}
        >
          <ZNKButton
            smartKey="ins_speedy_change_button_apply"
            disabled={!bookings.some((booking) => getId(booking) === chosenId)}
            onPress={select}
          />
        </View>
      )}
    </BottomSheet>
  );
}

interface BookingRowProps {
  booking: SpeedyBookingOption;
  isChosen: boolean;
  onPress: () => void;
}

const BookingRow = ({ booking, isChosen, onPress }: BookingRowProps) => (
  <ZNKTouchableWrapper
    accessibilityRole="radio"
    accessibilityState={{ checked: isChosen }}
    onPress={onPress}
  >
    <View style={styles.row}>
      <ShownOnly {...inert}>
        <ZNKRadioButton value={isChosen} style={styles.radio} />
      </ShownOnly>
      <View style={styles.texts}>
        <ZNKText variant="ui-small" style={styles.title}>
          {booking.title}
        </ZNKText>
        <ZNKText variant="caption-micro" ink="secondary">
          {booking.description?.join('\n')}
        </ZNKText>
      </View>
    </View>
  </ZNKTouchableWrapper>
);

const { border, color, elevation, spacing } = appResources;

/** The picture of a failure is raised by the height of a header, which a tray lacks. */
const failureSpace = () => ({
  paddingTop: ZNKUtil.getAppBarHeight(),
  paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight(),
});

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  place: { justifyContent: 'center' },
  /** As high as its content, which a tray on a small phone would cut off. */
  failure: { position: 'relative', width: '100%', backgroundColor: color.uiLightPrimary },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    borderBottomWidth: border.width.thin,
    borderColor: color.uiLightSecondary,
  },
  radio: { padding: 0 },
  texts: { flex: 1 },
  title: { fontWeight: '600' },
  footer: {
    ...elevation.container,
    paddingHorizontal: spacing.m,
    paddingTop: spacing.m,
    backgroundColor: color.uiLightPrimary,
  },
});
