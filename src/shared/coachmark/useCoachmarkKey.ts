import { useDispatch, useSelector } from 'react-redux';
import { actionSetCoachmarkHasAppeared } from '@/shared/store/coachmarkAction';
import { isCoachmarkHasAppearedForType, type StateWithCoachmarks } from './coachmarkSelectors';

/** Whether the hint of a key has been dismissed before, and how to remember that it is now. */
export function useCoachmarkKey(key: string) {
  const dispatch = useDispatch();
  return {
    hasAppeared: useSelector((state: StateWithCoachmarks) =>
      isCoachmarkHasAppearedForType(state, key),
    ),
    dismiss: () => {
      dispatch(actionSetCoachmarkHasAppeared(key));
    },
  };
}
