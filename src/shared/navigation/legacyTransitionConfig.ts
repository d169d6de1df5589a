import { TransitionPresets } from '@react-navigation/stack';

/** How the cards of the legacy stack come and go: from the side, on every phone. */
export const legacyTransitionConfig = TransitionPresets.SlideFromRightIOS;
