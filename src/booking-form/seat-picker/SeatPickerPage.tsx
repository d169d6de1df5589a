import { StyleSheet, View } from 'react-native';
import { inertWhile } from '@/kits/common/inert';
import { ClockIcon } from '@/kits/common/pictures/ClockIcon';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { HandledModal, ModalHandler } from '@/platform/HandledModal';
import { convertSecondsToDisplayTime } from '@/shared/countdown/countdownHelpers';
import { LegacyHeaderBackButton } from '@/shared/navigation/headers/LegacyHeaderBackButton';
import { LegacyHeaderTitle } from '@/shared/navigation/headers/LegacyHeaderTitle';
import type { NavigationOptions, NavigationOptionsArgument } from '@/shared/navigation/types';
import { useOnce } from '@/shared/navigation/useOnce';
import { SeatCardStrip } from './SeatCardStrip';
import { SeatChartWebView } from './SeatChartWebView';
import { SeatLegend } from './SeatLegend';
import { SeatPickerError, SeatPickerLoading } from './SeatPickerNotices';
import { SeatPriceBar } from './SeatPriceBar';
import {
  PopupBackButtonConfirmation,
  PopupSeatSelectionConfirmation,
  PopupSingleCta,
} from './seatPickerPopups';
import type { SeatPickerRouteParams } from './seatPickerRecords';
import { useSeatPicker } from './useSeatPicker';
import type { SeatHoldProps } from './withSeatHoldCountdown';

const { color, spacing, typography } = appResources;

/** Where the customer picks a seat for each ticket. The seats stay held while the host's booking form is open. */
export function SeatPickerPage(props: SeatHoldProps) {
  const { navigation, remaining, bookingRemaining } = props;
  const { experienceSeatMapSpec, totalLoyaltyPoint } = navigation.state
    .params as SeatPickerRouteParams;
  const { publicKey, eventKey, availableCategories } = experienceSeatMapSpec;
  const picker = useSeatPicker(props);
  const modals = useOnce(() => new ModalHandler());

  if (picker.chart === 'failed') return <SeatPickerError onRetry={picker.awaitChart} />;
  const isLoading = picker.chart === 'loading';
  return (
    <View style={styles.page}>
      <View {...inertWhile(isLoading)} style={styles.page}>
        <View style={styles.timer}>
          <ZNKText style={styles.timerText}>
            {getText('event_seat_picker_timer', {
              min: convertSecondsToDisplayTime(remaining).minWithoutHrs,
            })}
          </ZNKText>
          <View>
            <ClockIcon width={16} height={16} accentColor={color.uiLightPrimary} />
          </View>
        </View>
        <SeatCardStrip ref={picker.strip} cards={picker.cards} />
        <SeatLegend />
        <View style={styles.chart}>
          {publicKey ? (
            <SeatChartWebView
              publicKey={publicKey}
              eventKey={eventKey}
              numberOfPax={picker.numberOfPax}
              availableCategories={availableCategories}
              handleMessage={picker.handleMessage}
              handleError={picker.failChart}
              handleRenewal={picker.awaitChart}
            />
          ) : null}
        </View>
        <SeatPriceBar
          price={picker.price}
          totalLoyaltyPoint={totalLoyaltyPoint}
          disabled={!picker.isComplete}
          onPress={picker.buy}
        />
      </View>
      {isLoading && <SeatPickerLoading />}
      <HandledModal
        Modal={PopupSeatSelectionConfirmation}
        handler={modals}
        isVisible={picker.popup === 'confirmation'}
        bookingRemaining={bookingRemaining}
        onCancel={picker.checkAgain}
        onConfirm={picker.confirm}
      />
      <HandledModal
        Modal={PopupBackButtonConfirmation}
        handler={modals}
        isVisible={picker.popup === 'leave'}
        onLeave={picker.leaveSeats}
        onStay={picker.stay}
      />
      <HandledModal
        Modal={PopupSingleCta}
        handler={modals}
        isVisible={picker.popup === 'end'}
        isConnectionProblem={picker.isConnectionProblem}
        onLeave={picker.end}
      />
    </View>
  );
}

SeatPickerPage.navigationOptions = ({
  navigation,
}: NavigationOptionsArgument): NavigationOptions => {
  const { backHandler, subtitle } = (navigation.state.params ?? {}) as SeatPickerRouteParams;
  return {
    headerLeft: <LegacyHeaderBackButton onPress={backHandler ?? (() => navigation.goBack())} />,
    headerTitle: (
      <LegacyHeaderTitle subtitle={subtitle}>
        {getText('event_seat_picker_page_title')}
      </LegacyHeaderTitle>
    ),
  };
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  timer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.m,
    backgroundColor: color.uiBlueDark,
  },
  timerText: { ...typography.uiTiny, flexShrink: 1, color: color.uiLightPrimary },
  chart: { flex: 1 },
});
