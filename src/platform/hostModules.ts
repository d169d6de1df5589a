import { NativeModules } from 'react-native';
import type { PermissionsIOS } from './modules/PermissionsIOS';
import type { QVNAppSettingNavigator } from './modules/QVNAppSettingNavigator';
import type { QVNAuthorization } from './modules/QVNAuthorization';
import type { QVNBookmark } from './modules/QVNBookmark';
import type { QVNDeeplink } from './modules/QVNDeeplink';
import type { QVNDeviceInfo } from './modules/QVNDeviceInfo';
import type { QVNExperienceEventTrackingModule } from './modules/QVNExperienceEventTrackingModule';
import type { QVNExploreNotifier } from './modules/QVNExploreNotifier';
import type { QVNFeatureControl } from './modules/QVNFeatureControl';
import type { QVNFileReader } from './modules/QVNFileReader';
import type { QVNFirewall } from './modules/QVNFirewall';
import type { QVNItineraryModule } from './modules/QVNItineraryModule';
import type { QVNLocalNotificationScheduler } from './modules/QVNLocalNotificationScheduler';
import type { QVNLoginStateListener } from './modules/QVNLoginStateListener';
import type { QVNMediaPlayer } from './modules/QVNMediaPlayer';
import type { QVNPerformanceTracer } from './modules/QVNPerformanceTracer';
import type { QVNPhotoPicker } from './modules/QVNPhotoPicker';
import type { QVNScreenNavigation } from './modules/QVNScreenNavigation';
import type { QVNSendbirdCall } from './modules/QVNSendbirdCall';
import type { QVNStdBookingModule } from './modules/QVNStdBookingModule';
import type { QVNTracking } from './modules/QVNTracking';
import type { QVNUserProvider } from './modules/QVNUserProvider';
import type { RNCNetInfo } from './modules/RNCNetInfo';
import type { VideoPlayerModule } from './modules/VideoPlayerModule';
import type { VintrelEventNotifier } from './modules/VintrelEventNotifier';

/**
 * Every native module of the host that the screens call, by its name in the host's registry.
 *
 * They must be of the kind that shows constants as fields. Modules of React Native's codegen have functions only:
 * payment would open without a product, picked photos would be dropped and logins go unheard, all without an error.
 */
export interface HostModules {
  QVNUserProvider: QVNUserProvider;
  QVNDeeplink: QVNDeeplink;
  QVNDeviceInfo: QVNDeviceInfo;
  QVNScreenNavigation: QVNScreenNavigation;
  PermissionsIOS: PermissionsIOS;
  QVNAppSettingNavigator: QVNAppSettingNavigator;
  QVNPhotoPicker: QVNPhotoPicker;
  QVNAuthorization: QVNAuthorization;
  QVNFirewall: QVNFirewall;
  QVNPerformanceTracer: QVNPerformanceTracer;
  QVNTracking: QVNTracking;
  QVNLocalNotificationScheduler: QVNLocalNotificationScheduler;
  VintrelEventNotifier: VintrelEventNotifier;
  QVNFeatureControl: QVNFeatureControl;
  QVNSendbirdCall: QVNSendbirdCall;
  QVNStdBookingModule: QVNStdBookingModule;
  QVNExperienceEventTrackingModule: QVNExperienceEventTrackingModule;
  QVNMediaPlayer: QVNMediaPlayer;
  QVNLoginStateListener: QVNLoginStateListener;
  QVNItineraryModule: QVNItineraryModule;
  QVNBookmark: QVNBookmark;
  QVNFileReader: QVNFileReader;
  QVNExploreNotifier: QVNExploreNotifier;
  RNCNetInfo: RNCNetInfo;
  VideoPlayerModule: VideoPlayerModule;
}

/** Looks a module up at the moment of the call: nothing of the host is kept between two calls. */
export function hostModule<Name extends keyof HostModules>(name: Name): HostModules[Name] {
  return NativeModules[name];
}
