export interface QVNAppSettingNavigator {
  openSettingPage(): void;
}
