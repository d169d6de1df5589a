import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useRootPlace } from '../OpenRoot';
import { isAppHidden } from './lookAround';

/**
 * Gives a function that tells whether the screen around a component is the one that the user sees: not covered by
 * another screen, another root or another application. What happens by itself asks it at that moment.
 */
export function useIsInFront(): () => boolean {
  const navigation = useContext(NavigationContext);
  const place = useRootPlace();
  return () => !isAppHidden() && place.isInFront() && navigation?.isFocused() !== false;
}
