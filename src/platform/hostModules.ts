import { NativeModules } from 'react-native';

/** The session of the host, carried by every request. Only the fields that the screens read are named. */
export interface SessionContext {
  qvLifetime?: string;
  qvSession?: string;
  [field: string]: unknown;
}

export interface UserSignIn {
  name?: string;
  username?: string;
  loginMethod?: string;
  imageUrl?: string;
}

export interface MultiCurrencyValue {
  currencyValue: { amount: string | number; currency: string };
  numOfDecimalPoint?: string | number;
}

export interface QVNUserProvider {
  readonly USER_AUTH_TYPE_GOOGLE: string;
  readonly USER_AUTH_TYPE_EMAIL: string;
  readonly USER_AUTH_TYPE_FACEBOOK: string;
  readonly USER_AUTH_TYPE_PHONE: string;
  getLocale(): string;
  getLanguage(): string;
  getQvContextAsync(): Promise<SessionContext>;
  getCurrency(): string;
  getCurrencyAsync(): Promise<string>;
  setCurrency(currency: string): unknown;
  getCurrencyName(currency: string): string;
  formatMultiCurrencyValue(value: MultiCurrencyValue): string;
  formatMultiCurrencyValueWithoutSymbol(value: MultiCurrencyValue): string;
  getTimezone(): string;
  getLoginState(): boolean;
  getLoginStateAsync(): Promise<boolean>;
  getUserProfileIdAsync(): Promise<string>;
  getUserSignIn(): Promise<UserSignIn>;
  getProfilePicture(): Promise<string>;
}

export interface QVNDeeplink {
  /** The second argument is understood on Android only. */
  openURL(url: string, clearTop?: boolean): void;
  openURLTemp(url: string): void;
}

export interface QVNDeviceInfo {
  readonly applicationName?: string;
  readonly applicationVersion?: string;
  readonly bundleID?: string;
  readonly platformVersion?: number | string;
  readonly timezone?: string;
  readonly platform?: string;
  readonly deviceId?: string;
  readonly deviceToken?: string;
  readonly model?: string;
  readonly manufacturer?: string;
  readonly isEmulator?: boolean;
  readonly screenResolution?: string;
  readonly screenDensity?: number;
  readonly storageSize?: number;
  readonly memorySize?: number;
  readonly notificationEnabled?: boolean;
  readonly location?: { latitude: number; longitude: number };
}

export interface QVNScreenNavigation {
  readonly PAYMENT_INSURANCE: string;
  readonly PAYMENT_VISA: string;
  readonly PAYMENT_WEALTH: string;
  navigateToPayment(
    bookingId: string,
    invoiceId: string,
    auth: string,
    productType: string,
    payAuth: string,
  ): void;
  navigateToTxList(): void;
  navigateToHelp(): void;
  navigateToLogin(
    page: string | undefined,
    mission: string | undefined,
    entryPoint: string,
  ): unknown;
  navigateToRegister(
    page: string | undefined,
    mission: string | undefined,
    entryPoint: string,
  ): unknown;
  navigateToPromo(): void;
  navigateToAddCollection(
    bookmarkId: string | number,
    productLabel: string,
    category: string,
  ): void;
  navigateToStdBookingFormExperience(spec: string): void;
  navigateToKyc(first: unknown, second: unknown, third: boolean): void;
  openInAppBrowser(url: string): void;
  recreate(): void;
  finish(): void;
}

export interface PermissionsIOS {
  request(kind: string): Promise<string>;
}

export interface QVNAppSettingNavigator {
  openSettingPage(): void;
}

export interface PickedImage {
  imageAbsolutePath: string;
  /** A MIME type, or only its second half. */
  imageType: string;
  imageName: string;
}

export interface PhotoPickerResult {
  type: string | number;
  data: { selectedImage: PickedImage[] };
}

export interface QVNPhotoPicker {
  readonly PROMISE_RESULT_COMPLETE_TYPE: string | number;
  readonly PROMISE_RESULT_CANCEL_TYPE: string | number;
  /** iOS: how many, camera offered, limit, to JPEG. Android: how many, limit. */
  openPhotoPicker(maxPhoto: number, ...options: (number | boolean)[]): Promise<PhotoPickerResult>;
  /** The second argument is understood on iOS only. */
  openCamera(imageDimensionLimit: number, convertToJPG?: boolean): Promise<PhotoPickerResult>;
  clean(): void;
  cleanSingle(path: string): void;
}

/** Steps through which the host lets a traveller pass a request that the backend refused. */
export interface QVNAuthorization {
  reauthorize(): Promise<string>;
  relogin(): Promise<string>;
  handleMFA(
    userAuthSessionId: string | undefined,
    challengeCode: string | undefined,
    mfaMethod: string,
    action: string,
  ): Promise<string>;
  reset(): void;
}

export interface QVNFirewall {
  getWafHeaders(): Record<string, string>;
}

export interface QVNPerformanceTracer {
  startTrace(name: string): void;
  stopTrace(name: string): void;
}

export type TrackingRecord =
  | { kind: 'event'; name: string; properties: Record<string, unknown> }
  | { kind: 'segment'; table: string; properties: Record<string, unknown> }
  | { kind: 'adjust'; token: string; properties: Record<string, unknown> }
  | { kind: 'error'; message: string }
  | {
      kind: 'metric';
      name: string;
      /** `timestamp` holds milliseconds, as decimal text. */
      point: { timestamp: string; value: number };
      tags?: Record<string, string>;
    };

export interface QVNTracking {
  send(records: TrackingRecord[]): void;
}

/** Hears the roots that the host places inside its own screens, each under its root tag. */
export interface VintrelEventNotifier {
  onNotify(
    rootTag: number,
    componentId: string | null,
    interactionType: string,
    payload: unknown,
  ): void;
  /** Resolves with what the called function needs of the host. */
  onPreEvent(
    rootTag: number,
    callbackId: unknown,
    functionName: string,
    data: unknown,
  ): Promise<unknown>;
  onPostEvent(rootTag: number, callbackId: unknown, functionName: string, data: unknown): void;
}

export interface ReminderContent {
  contentTitle?: string;
  contentMessage?: string;
}

export interface QVNLocalNotificationScheduler {
  readonly NOTIFICATION_PRODUCT_PREFIX_PROMO: string;
  schedule(
    prefix: string,
    id: string,
    time: unknown,
    content: ReminderContent,
    deepLink: string,
    callback: (isScheduled: boolean) => void,
  ): void;
  cancel(prefix: string, id: string): void;
  isScheduled(prefix: string, id: string): Promise<boolean>;
}

/** A remote setting, which changes what the screens offer without a new release. */
export interface FeatureControl {
  enabled: boolean;
  /** Texts for the most part: a switch is on at "true", and numbers are written out. */
  properties?: Record<string, unknown>;
}

export interface QVNFeatureControl {
  getFeature(name: string): Promise<FeatureControl | null>;
}

/** Someone in a voice room. */
export interface CallParticipant {
  userId: string;
  [field: string]: unknown;
}

/** The voice room that the host has entered. */
export interface InAppCallRoom {
  id: string;
  localParticipant: { name: string; profileUrl: string; userId: string; isMute: boolean };
  /** Whoever else is in the room; one with another user id is an agent. */
  remoteParticipants: CallParticipant[];
  audioDevice: 'EARPIECE' | 'SPEAKER';
}

/** Voice calls over the internet. What happens in a room comes as device events. */
export interface QVNSendbirdCall {
  isCallModuleAvailable(): Promise<boolean>;
  /** Opens the screen from which the host loads what it needs for calls. */
  redirectToDownloadScreen(): void;
  reInitiateGroupCallService(): Promise<unknown>;
  /** Without an id no room was made. */
  createRoom(): Promise<{ id?: string }>;
  enterRoom(roomId: string): Promise<InAppCallRoom>;
  exitRoom(roomId: string): Promise<unknown>;
  deleteRoom(roomId: string): Promise<unknown>;
  /** Takes the state that the microphone leaves. */
  handleMute(roomId: string, isMute: boolean): Promise<unknown>;
  /** Takes the device that the sound leaves. */
  setAudio(roomId: string, audioDevice: InAppCallRoom['audioDevice']): void;
}

/** The one player of the host, for sound that screens play by themselves. */
export interface QVNMediaPlayer {
  loadAudio(url: string): void;
  playAudio(loop: boolean): void;
  pauseAudio(): void;
  stopAudio(): void;
  /** False plays through the earpiece. */
  toggleSpeaker(on: boolean): void;
}

/** What the phone knows of its network. */
export interface RNCNetInfo {
  getCurrentState(requestedInterface: string | null): Promise<{ isConnected?: boolean | null }>;
}

/** Every native module of the host that the screens call, by its name in the host's registry. */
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
  QVNMediaPlayer: QVNMediaPlayer;
  RNCNetInfo: RNCNetInfo;
}

/** Looks a module up at the moment of the call: nothing of the host is kept between two calls. */
export function hostModule<Name extends keyof HostModules>(name: Name): HostModules[Name] {
  return NativeModules[name];
}
