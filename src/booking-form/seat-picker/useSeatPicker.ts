import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { interactionHelpers } from '@/platform/interactionHelpers';
import { nativeNavigation } from '@/platform/nativeNavigation';
import { useRootPlace } from '@/platform/OpenRoot';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { useHardwareBack } from '@/platform/useHardwareBack';
import { useLatest } from '@/platform/useLatest';
import { useOnce } from '@/shared/navigation/useOnce';
import type { AppDispatch } from '@/shared/store/createAppStore';
import { actionReleaseSeat } from './actionReleaseSeat';
import { WEBVIEW_LOADING_FAILED, WEBVIEW_LOADING_FINISHED } from './generateSeatPickerHtml';
import { readSeatMessage } from './readSeatMessage';
import type { SeatCardStripHandle } from './SeatCardStrip';
import type { SeatPickerRouteParams } from './seatPickerRecords';
import {
  eventActionBackButton,
  eventActionPageError,
  eventActionPageLoad,
  eventActionSubmitCancel,
  eventActionSubmitConfirmation,
  eventActionSubmitCTA,
  eventActionTimerExpire,
  generateEventProperties,
} from './seatPickerTrackingEvents';
import { sumUpTickets } from './sumUpTickets';
import { useConnectionLoss } from './useConnectionLoss';
import { useSeatPickerTracking } from './useSeatPickerTracking';
import { useSeatSelection } from './useSeatSelection';
import type { SeatHoldProps } from './withSeatHoldCountdown';

const LOADING_LIMIT_MS = 15_000;

/** "end": the seats are lost. */
type Popup = 'confirmation' | 'leave' | 'end';

/** All that happens on the seat picker's page. */
export function useSeatPicker({ navigation, isAppFocused, expired, remaining }: SeatHoldProps) {
  const { experienceSeatMapSpec, experienceBookingSpec, productInfo } = navigation.state
    .params as SeatPickerRouteParams;
  const { eventKey } = experienceSeatMapSpec;

  const dispatch = useDispatch<AppDispatch>();
  const { track, renewPageSession } = useSeatPickerTracking();
  const { numberOfPax, price } = useOnce(() =>
    sumUpTickets(experienceBookingSpec.experienceBookingTicketEntranceType ?? []),
  );
  const strip = useRef<SeatCardStripHandle>(null);
  const { cards, seats, getHoldToken, apply, clear } = useSeatSelection(numberOfPax, strip);
  const isComplete = seats.length >= numberOfPax;

  const [chart, setChart] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [popup, setPopup] = useState<Popup>();
  const [isConnectionProblem, setIsConnectionProblem] = useState(false);
  const hasSeenBookingForm = useRef(false);

  /** The host closes the page a moment later. */
  const leave = useOpeningPress((onLeave?: () => void) => {
    onLeave?.();
    navigation.goBack();
  });
  const trackBack = () => track(eventActionBackButton);
  const handleBack = () => {
    // Only who sees the seats has some to lose, and sees the question.
    if (chart === 'shown') setPopup('leave');
    else leave(trackBack);
  };
  useHardwareBack(() => {
    handleBack();
    return true;
  });
  const latestBack = useLatest(handleBack);

  const failChart = () => {
    setChart('failed');
    // There are no seats left to ask about.
    setPopup((open) => (open === 'end' ? open : undefined));
    track(eventActionPageError);
  };
  const giveUp = useEffectEvent(failChart);
  useEffect(() => {
    // Behind another application a phone draws no chart, and a timer that came due there runs on the way back.
    if (chart !== 'loading' || !isAppFocused) return;
    const timer = setTimeout(() => giveUp(), LOADING_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [chart, isAppFocused]);

  const { isInFront, listenForReturn } = useRootPlace();
  const areSeatsLost = useRef(false);
  // Android would show the popup above a root that covers this one, and its button would close that root.
  const tellLoss = useCallback(() => {
    if (areSeatsLost.current && isInFront()) setPopup('end');
  }, [isInFront]);
  useEffect(() => listenForReturn(tellLoss), [listenForReturn, tellLoss]);
  const endWith = (isConnectionLost: boolean) => {
    setIsConnectionProblem(isConnectionLost);
    areSeatsLost.current = true;
    tellLoss();
  };
  useConnectionLoss(() => endWith(true));
  const expire = useEffectEvent(() => {
    endWith(false);
    track(eventActionTimerExpire);
  });
  useEffect(() => {
    if (expired) expire();
  }, [expired]);

  // Whoever comes back from the booking form begins another visit.
  useEffect(() => {
    if (!isAppFocused || !hasSeenBookingForm.current) return;
    hasSeenBookingForm.current = false;
    renewPageSession();
  }, [isAppFocused, renewPageSession]);

  const release = useLatest(() => {
    if (!expired)
      dispatch(actionReleaseSeat({ holdToken: getHoldToken(), eventKey })).catch(() => {});
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the navigation object changes with its parameters.
  useEffect(() => {
    navigation.setParams({ backHandler: () => latestBack.current() });
    renewPageSession();
    return () => release.current();
  }, []);

  return {
    strip,
    cards,
    price,
    numberOfPax,
    isComplete,
    chart,
    popup,
    isConnectionProblem,
    failChart,

    /** The next chart picks seats of its own. */
    awaitChart() {
      clear();
      setChart('loading');
    },

    handleMessage(text: string) {
      if (text === WEBVIEW_LOADING_FAILED) {
        failChart();
      } else if (text === WEBVIEW_LOADING_FINISHED) {
        setChart('shown');
        track(
          eventActionPageLoad,
          generateEventProperties(productInfo, remaining, experienceBookingSpec, false),
        );
        strip.current?.scrollToStart();
      } else {
        const message = readSeatMessage(text);
        if (message) apply(message);
      }
    },

    buy() {
      setPopup('confirmation');
      track(eventActionSubmitCTA);
    },

    checkAgain() {
      setPopup(undefined);
      track(eventActionSubmitCancel);
    },

    confirm() {
      // A seat may have been given back since.
      if (!isComplete) {
        setPopup(undefined);
        return;
      }
      track(
        eventActionSubmitConfirmation,
        generateEventProperties(productInfo, remaining, experienceBookingSpec),
      );
      hasSeenBookingForm.current = true;
      const spec = {
        ...experienceBookingSpec,
        eventSpec: {
          eventKey,
          holdToken: getHoldToken(),
          seats: seats.map(({ id, rowLabel, seatLabel }) => ({
            id,
            label: `${rowLabel ?? ''}-${seatLabel ?? ''}`,
          })),
        },
      };
      // An iPhone would close the booking form in the place of the popup that is leaving.
      interactionHelpers.runAfterModalClose(
        () => setPopup(undefined),
        () => nativeNavigation.navigateToExperienceSBF(spec),
      );
    },

    stay: () => setPopup(undefined),

    leaveSeats() {
      setPopup(undefined);
      leave(trackBack);
    },

    end() {
      setPopup(undefined);
      leave();
    },
  };
}
