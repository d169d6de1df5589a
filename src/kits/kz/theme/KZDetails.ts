import { Easing, type EasingFunction, type TextStyle } from 'react-native';
import { kzTokens } from './kzTokens';

/** What the components of one edition draw and time differently from those of another. */
export interface KZDetails {
  /** In milliseconds. */
  timings: {
    /** How long a dot of the loader grows, and how much later than its neighbour it begins. */
    dotStep: number;
    dotDelay: number;
    /** The lines that slide to the active item. */
    bottomBarLine: number;
    tabLine: number;
    /** The ring of checkboxes and radio buttons, and the knob of the latter. */
    selection: number;
  };
  figures: TextStyle['fontVariant'];
  badge: { iconSize: number; desktopIconSize: number; paddingWithIcon: number };
  button: {
    /** How many a label may take before it is cut; without a number the button grows with them. */
    labelLines?: number;
    /** Whether a button that loads stays as wide as its label made it. */
    keepsWidth: boolean;
  };
  /** Cuts the messages, which are plain texts then. Without a number they are whole, and markup. */
  calloutMessageLines?: number;
  skeletonEasing: EasingFunction;
  /** How much shows of what lies before a tab that scrolls into view, as a share of the tab. */
  spaceBeforeTab: number;
}

const { instant, quick, moderate } = kzTokens.KZAnimation.duration;

export const kzDetails: KZDetails = {
  timings: {
    dotStep: quick,
    dotDelay: instant,
    bottomBarLine: quick,
    tabLine: moderate,
    selection: instant,
  },
  figures: ['tabular-nums'],
  badge: { iconSize: 16, desktopIconSize: 16, paddingWithIcon: 2 },
  button: { labelLines: 1, keepsWidth: false },
  skeletonEasing: Easing.ease,
  spaceBeforeTab: 0.5,
};
