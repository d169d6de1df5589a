import {
  type PropsWithChildren,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
} from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Action } from 'redux';
import { WindowHoldContext } from '@/platform/HandledModal';
import { useRootPlace } from '@/platform/OpenRoot';
import {
  isCoachmarkHasAppearedForType,
  type StateWithCoachmarks,
} from '@/shared/coachmark/coachmarkSelectors';
import {
  type actionSetCoachmarkHasAppeared,
  SET_HAS_APPEARED,
} from '@/shared/store/coachmarkAction';

/** The key of what waits in the root's store. */
const COACHMARK_QUEUE_REDUCER = 'VacationCoachmarkQueueReducer';

/** One place at which a hint can be shown, or a window, which has no key. Two pages may have the same hint. */
interface QueuedHint {
  coachmarkKey?: string;
}

const VACATION_QUEUE_COACHMARK = 'VACATION_QUEUE_COACHMARK';
const VACATION_LEAVE_COACHMARK_QUEUE = 'VACATION_LEAVE_COACHMARK_QUEUE';

const actionQueueCoachmark = (hint: QueuedHint) => ({ type: VACATION_QUEUE_COACHMARK, hint });
const actionLeaveCoachmarkQueue = (hint: QueuedHint) => ({
  type: VACATION_LEAVE_COACHMARK_QUEUE,
  hint,
});

const EMPTY: QueuedHint[] = [];

function coachmarkQueueReducer(queue: QueuedHint[] = EMPTY, action?: Action): QueuedHint[] {
  if (action?.type === VACATION_QUEUE_COACHMARK) {
    const { hint } = action as ReturnType<typeof actionQueueCoachmark>;
    // A window comes before hints that wait, also before one that is about to show.
    return hint.coachmarkKey ? [...queue, hint] : [hint, ...queue];
  }
  if (action?.type === VACATION_LEAVE_COACHMARK_QUEUE) {
    const { hint } = action as ReturnType<typeof actionLeaveCoachmarkQueue>;
    return queue.filter((queued) => queued !== hint);
  }
  if (action?.type === SET_HAS_APPEARED) {
    const { payload } = action as ReturnType<typeof actionSetCoachmarkHasAppeared>;
    return queue.filter(({ coachmarkKey }) => coachmarkKey !== payload);
  }
  return queue;
}

export const coachmarkQueueReducerMap = { [COACHMARK_QUEUE_REDUCER]: coachmarkQueueReducer };

type QueueState = StateWithCoachmarks & { [COACHMARK_QUEUE_REDUCER]: QueuedHint[] };

/** Milliseconds by which a page that opens from a window that closes has come. */
const REST = 500;

interface QueuedCoachmark {
  coachmarkKey: string;
  /** Whether the hint waits for its turn: its page is in front, and there is something to explain. */
  isWanted: boolean;
  show: () => void;
}

/** Shows the hints of the pages one at a time, and each until it was seen once. Put `CoachmarkFrame` around them. */
export function useQueuedCoachmark({ coachmarkKey, isWanted, show }: QueuedCoachmark) {
  const dispatch = useDispatch();
  const [hint] = useState<QueuedHint>({ coachmarkKey });
  const isWaiting = useSelector(
    (state: QueueState) => isWanted && !isCoachmarkHasAppearedForType(state, coachmarkKey),
  );
  const isNext = useSelector((state: QueueState) => state[COACHMARK_QUEUE_REDUCER][0] === hint);

  useEffect(() => {
    if (!isWaiting) return;
    dispatch(actionQueueCoachmark(hint));
    return () => {
      dispatch(actionLeaveCoachmarkQueue(hint));
    };
  }, [isWaiting, hint, dispatch]);

  // A root that the host has opened above this one comes first.
  const { isInFront, listenForReturn } = useRootPlace();
  const start = useEffectEvent(() => {
    if (isInFront()) show();
  });
  useEffect(() => {
    if (!isNext) return;
    let timer = setTimeout(start, REST);
    const stopListening = listenForReturn(() => {
      clearTimeout(timer);
      timer = setTimeout(start, REST);
    });
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [isNext, listenForReturn]);
}

/** Keeps the hints in it from covering a window that is open. */
export function CoachmarkFrame({ children }: PropsWithChildren) {
  const dispatch = useDispatch();
  const hold = useCallback(() => {
    const window: QueuedHint = {};
    dispatch(actionQueueCoachmark(window));
    return () => {
      dispatch(actionLeaveCoachmarkQueue(window));
    };
  }, [dispatch]);
  return <WindowHoldContext value={hold}>{children}</WindowHoldContext>;
}

/** For what stands in for a page: the hints wait until there is something to explain. */
export function useHintPause() {
  const hold = useContext(WindowHoldContext);
  useLayoutEffect(() => hold?.(), [hold]);
}
