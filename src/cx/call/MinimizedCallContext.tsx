import { createContext, type PropsWithChildren, useMemo, useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useKZTheme } from '@/kits/kz';
import type { InAppCallRoom } from '@/platform/modules/QVNSendbirdCall';

export type { CallParticipant, InAppCallRoom } from '@/platform/modules/QVNSendbirdCall';

/** What every page of a root knows of a voice call, which outlives the page that started it. */
export interface MinimizedCallState {
  ongoingCall: boolean;
  /** The call covers the screen. */
  showCall: boolean;
  showLeaveConfirmationPage: boolean;
  /** What the customer wanted to do when asked whether to end the call. */
  leaveConfirmationCallback?: () => void;
  /** The customer chose to end the call: the callback runs once the survey has closed. */
  enableConfirmationCallback: boolean;
  isShowMinimizedCall: boolean;
  /** The bar flashes because an agent has joined or left. */
  isIndicatorTriggered: boolean;
  isWaitingTimeBoxShow: boolean;
  isRetrigerredTimeBox: boolean;
  isVoteSelected: boolean;
  slideDirection: 'UP' | 'DOWN';
  productIcon: string;
  productType: string;
  sfCaseNumber: string;
  bookingId: string | number;
  room: InAppCallRoom | null;
}

const initialState: MinimizedCallState = {
  ongoingCall: false,
  showCall: false,
  showLeaveConfirmationPage: false,
  leaveConfirmationCallback: undefined,
  enableConfirmationCallback: false,
  isShowMinimizedCall: false,
  isIndicatorTriggered: false,
  isWaitingTimeBoxShow: true,
  isRetrigerredTimeBox: false,
  isVoteSelected: false,
  slideDirection: 'UP',
  productIcon: '',
  productType: '',
  sfCaseNumber: '',
  bookingId: '',
  room: null,
};

export interface MinimizedCall {
  state: MinimizedCallState;
  /** Lays these fields over the state. */
  dispatch: (change: Partial<MinimizedCallState>) => void;
}

export const MinimizedCallContext = createContext<MinimizedCall>({
  state: initialState,
  dispatch() {},
});

/** Every page of the root is drawn again for a new state, so what changes nothing leaves the old one. */
function merge(state: MinimizedCallState, change: Partial<MinimizedCallState>): MinimizedCallState {
  const next = { ...state, ...change };
  return shallowEqual(state, next) ? state : next;
}

export function MinimizedCallProvider({ children }: PropsWithChildren) {
  const [state, dispatch] = useReducer(merge, initialState);
  const { KZComponents } = useKZTheme();
  const call = useMemo(() => ({ state, dispatch }), [state]);
  const backgroundColor = state.ongoingCall
    ? KZComponents.KZStyleSurfaceBgcolorInvert
    : 'transparent';

  return (
    <MinimizedCallContext value={call}>
      <View style={[styles.root, { backgroundColor }]}>{children}</View>
    </MinimizedCallContext>
  );
}

export default MinimizedCallProvider;

const styles = StyleSheet.create({ root: { flex: 1 } });
