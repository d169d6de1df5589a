import type { HostModules } from '@/platform/hostModules';
import type { FeatureControl } from '@/platform/modules/QVNFeatureControl';
import type { AppScreen } from '../page/screens/AppScreen';
import type { StandInHost } from '../standInHost';

/** One way in which the application opens a root. */
export interface Opening {
  title: string;
  root: string;
  deepLink?: string;
  props?: Record<string, unknown>;
  /** Whose life the backend tells of: one of the areas' customers. */
  customer?: string;
  /** How a voice call goes: a course of host/voiceService. */
  call?: string;
}

/** What one feature needs of the phone application. */
export interface Area {
  /** What the page offers to open, in groups by their titles. */
  openings?: Record<string, Opening[]>;
  /** The package that brings a root, where it isn't the shared one. */
  packageOfRoot?: Record<string, string>;
  /** How the application shows a root that is a part of its own screens. Gives the tag of the root. */
  screens?: Record<string, (screen: AppScreen) => number>;
  /** Whose lives the backend can tell of: what is special about each, by the name that samples get. */
  customers?: Record<string, string>;
  /** The remote settings, by name. One that is missing doesn't exist. */
  features?: Record<string, FeatureControl>;
  /** Those that are different for a customer, by the customer's name. */
  customerFeatures?: Record<string, Record<string, FeatureControl> | undefined>;
  /** How the native modules answer. Settings may change: read them at each call. */
  modules?: (host: StandInHost) => Partial<HostModules>;
  /** What the application would show after a call to a native module, in a few words. */
  announcements?: Record<string, (...args: unknown[]) => string>;
}
