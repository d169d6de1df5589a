import { deviceInfo } from './deviceInfo';
import { isAndroid } from './operatingSystem';

/** From this version on Android lays screens under its status bar. */
const ANDROID_EDGE_TO_EDGE = 35;

export const isDrawnUnderStatusBar = () =>
  isAndroid() && Number(deviceInfo.getPlatformVersion()) >= ANDROID_EDGE_TO_EDGE;
