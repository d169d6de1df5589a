import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getIsPersisted } from './persistStateSelectors';

/** Holds a root's screens back until the store has the slices that the phone has kept. */
export function PersistedStateGate({ children }: PropsWithChildren) {
  const isPersisted = useSelector(getIsPersisted);
  return isPersisted ? children : <View />;
}
