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
  /** Without it described pages lack what they load by themselves. Where the place isn't known, both are null. */
  readonly location?: { latitude?: number | null; longitude?: number | null };
}
